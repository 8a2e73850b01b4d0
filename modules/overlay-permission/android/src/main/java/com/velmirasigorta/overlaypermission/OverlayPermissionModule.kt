package com.velmirasigorta.overlaypermission

import android.content.Context
import android.content.Intent
import android.net.Uri
import android.provider.Settings
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Whether the app may draw over others, and the page of the settings on which the customer allows it. */
class OverlayPermissionModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("OverlayPermission")

    Function("isGranted") { Settings.canDrawOverlays(context) }

    Function("request") {
      val page = Uri.parse("package:${context.packageName}")
      val intent = Intent(Settings.ACTION_MANAGE_OVERLAY_PERMISSION, page)
      context.startActivity(intent.addFlags(Intent.FLAG_ACTIVITY_NEW_TASK))
    }
  }
}
