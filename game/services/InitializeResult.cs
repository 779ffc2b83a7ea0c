public readonly record struct InitializeResult(bool Success, string Message);
