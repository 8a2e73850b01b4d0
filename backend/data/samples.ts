/** What the sample customers own when the server starts. */
import './samplePolicies.ts';
import './sampleProposals.ts';
import './sampleClaims.ts';
import './sampleNotifications.ts';
import './samplePoints.ts';
import './sampleIssues.ts';
