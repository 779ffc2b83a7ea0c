/// <summary>Something is done and offers itself. Who takes it back says so; otherwise it is destroyed.</summary>
public record struct ReleaseRequest(bool Handled);
