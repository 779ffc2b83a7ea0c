public delegate void ReleaseRequestHandler(ref ReleaseRequest request);
