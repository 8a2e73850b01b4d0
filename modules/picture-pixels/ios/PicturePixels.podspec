Pod::Spec.new do |s|
  s.name           = 'PicturePixels'
  s.version        = '1.0.0'
  s.summary        = 'Reads the pixels of a picture.'
  s.author         = 'Velmira Sigorta'
  s.homepage       = 'https://www.velmirasigorta.example'
  s.platforms      = { :ios => '16.4' }
  s.swift_version  = '5.9'
  s.source         = { git: '' }
  s.static_framework = true

  s.dependency 'ExpoModulesCore'

  s.source_files = '*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
