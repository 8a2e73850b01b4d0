/** What the sample customers own when the server starts. */
import './samplePolicies.ts';
import './sampleProposals.ts';
import './samplePoints.ts';
