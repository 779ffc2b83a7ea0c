namespace Engine.Platform;

public sealed class NoWindowException()
    : Exception("No window can be opened: there is no display, or it cannot draw with OpenGL 3.3.");
