using System.Runtime.InteropServices;
using System.Text;
using Raylib_cs;

namespace Engine.Render;

/// <summary>
/// OpenGL 3.3 functions that the drawing library does not expose: multisampled render buffers, depth textures with
/// comparison, and waiting for the GPU. Everything else uses <c>Rlgl</c>.
/// </summary>
internal static unsafe partial class Gl
{
    public const uint Framebuffer = 0x8D40, ReadFramebuffer = 0x8CA8, DrawFramebuffer = 0x8CA9, Renderbuffer = 0x8D41;
    public const uint ColorAttachment0 = 0x8CE0, DepthAttachment = 0x8D00;
    public const uint Rgba16F = 0x881A, DepthComponent24 = 0x81A6;
    public const int ColorBufferBit = 0x4000;
    public const int Float = 0x1406, Byte = 0x1400, UnsignedByte = 0x1401;

    private const uint Texture2D = 0x0DE1, Rgba = 0x1908, CompareMode = 0x884C, CompareRefToTexture = 0x884E;
    private const uint MinFilter = 0x2801, MagFilter = 0x2800;
    private const int Linear = 0x2601;
    private const uint None = 0, ArrayBuffer = 0x8892, StreamDraw = 0x88E0;
    private const uint Renderer = 0x1F01, Version = 0x1F02;

    private static readonly string[] s_softwareDevices = ["llvmpipe", "softpipe", "swrast", "SwiftShader", "Software", "Basic Render", "GDI Generic"];

    private static delegate* unmanaged<uint, sbyte*> s_getString;
    private static delegate* unmanaged<void> s_flush;
    private static delegate* unmanaged<uint, void> s_drawBuffer, s_readBuffer;
    private static delegate* unmanaged<uint, nint, void*, uint, void> s_bufferData;
    private static delegate* unmanaged<void> s_finish;
    private static delegate* unmanaged<uint, uint, int, void> s_texParameter;
    private static delegate* unmanaged<uint, int, uint, uint, void*, void> s_getTexImage;
    private static delegate* unmanaged<int, uint*, void> s_genRenderbuffers;
    private static delegate* unmanaged<int, uint*, void> s_deleteRenderbuffers;
    private static delegate* unmanaged<uint, uint, void> s_bindRenderbuffer;
    private static delegate* unmanaged<uint, int, uint, int, int, void> s_renderbufferStorageMultisample;
    private static delegate* unmanaged<uint, uint, uint, uint, void> s_framebufferRenderbuffer;

    /// <summary>False if the driver's functions were not found. Edges are then smoothed in the last pass.</summary>
    public static bool HasMultisampling { get; private set; }

    /// <summary>Loads the functions. Call it once the window and its context exist.</summary>
    public static void Load()
    {
        s_getString = (delegate* unmanaged<uint, sbyte*>)Find("glGetString");
        s_drawBuffer = (delegate* unmanaged<uint, void>)Find("glDrawBuffer");
        s_readBuffer = (delegate* unmanaged<uint, void>)Find("glReadBuffer");
        s_bufferData = (delegate* unmanaged<uint, nint, void*, uint, void>)Find("glBufferData");
        s_flush = (delegate* unmanaged<void>)Find("glFlush");
        s_finish = (delegate* unmanaged<void>)Find("glFinish");
        s_texParameter = (delegate* unmanaged<uint, uint, int, void>)Find("glTexParameteri");
        s_getTexImage = (delegate* unmanaged<uint, int, uint, uint, void*, void>)Find("glGetTexImage");
        s_genRenderbuffers = (delegate* unmanaged<int, uint*, void>)Find("glGenRenderbuffers");
        s_deleteRenderbuffers = (delegate* unmanaged<int, uint*, void>)Find("glDeleteRenderbuffers");
        s_bindRenderbuffer = (delegate* unmanaged<uint, uint, void>)Find("glBindRenderbuffer");
        s_renderbufferStorageMultisample = (delegate* unmanaged<uint, int, uint, int, int, void>)Find("glRenderbufferStorageMultisample");
        s_framebufferRenderbuffer = (delegate* unmanaged<uint, uint, uint, uint, void>)Find("glFramebufferRenderbuffer");
        if (s_texParameter == null || s_getTexImage == null || s_drawBuffer == null || s_readBuffer == null || s_bufferData == null)
            throw new DllNotFoundException("OpenGL");
        HasMultisampling = s_genRenderbuffers != null && s_deleteRenderbuffers != null && s_bindRenderbuffer != null
            && s_renderbufferStorageMultisample != null && s_framebufferRenderbuffer != null;
    }

    /// <summary>Returns the names of the device and of its OpenGL version.</summary>
    public static string DescribeDevice() => s_getString == null ? "none" : $"{new string(s_getString(Renderer))}, OpenGL {new string(s_getString(Version))}";

    /// <summary>Whether the processor draws, because there is no graphics card or no driver for it.</summary>
    public static bool IsSoftware()
    {
        string device = DescribeDevice();
        return s_softwareDevices.Any(name => device.Contains(name, StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>Starts drawing what has been submitted so far.</summary>
    public static void Flush()
    {
        if (s_flush != null)
            s_flush();
    }

    /// <summary>Waits until the GPU has drawn everything.</summary>
    public static void Finish()
    {
        if (s_finish != null)
            s_finish();
    }

    /// <summary>
    /// Makes a shader that samples the bound depth texture get the lit share of a position, interpolated over four
    /// texels.
    /// </summary>
    public static void MakeBoundTextureCompareDepth()
    {
        s_texParameter(Texture2D, CompareMode, (int)CompareRefToTexture);
        s_texParameter(Texture2D, MinFilter, Linear);
        s_texParameter(Texture2D, MagFilter, Linear);
    }

    /// <summary>Copies one mipmap of a texture, four bytes per pixel.</summary>
    public static void ReadPixels(uint texture, int level, void* pixels)
    {
        Rlgl.EnableTexture(texture);
        s_getTexImage(Texture2D, level, Rgba, UnsignedByte, pixels);
        Rlgl.DisableTexture();
    }

    /// <summary>Attaches a multisampled render buffer to the bound framebuffer.</summary>
    public static uint AttachMultisampled(uint attachment, uint format, int samples, int width, int height)
    {
        uint id;
        s_genRenderbuffers(1, &id);
        s_bindRenderbuffer(Renderbuffer, id);
        s_renderbufferStorageMultisample(Renderbuffer, samples, format, width, height);
        s_framebufferRenderbuffer(Framebuffer, attachment, Renderbuffer, id);
        return id;
    }

    /// <summary>Declares that a framebuffer has only depth. Strict drivers otherwise call it incomplete.</summary>
    public static void DisableColors(uint framebuffer)
    {
        Rlgl.EnableFramebuffer(framebuffer);
        s_drawBuffer(None);
        s_readBuffer(None);
    }

    /// <summary>Replaces the content of a buffer that changes in every frame. Its new memory spares the driver from waiting until the GPU has read the old one.</summary>
    /// <param name="buffer">The buffer.</param>
    /// <param name="size">Its whole size in bytes.</param>
    public static void Renew(uint buffer, int size)
    {
        Rlgl.EnableVertexBuffer(buffer);
        s_bufferData(ArrayBuffer, size, null, StreamDraw);
    }

    public static void DeleteRenderbuffer(uint id) => s_deleteRenderbuffers(1, &id);

    /// <summary>The library's own declaration lacks parameters.</summary>
    [LibraryImport("raylib", EntryPoint = "rlBlitFramebuffer")]
    public static partial void Blit(
        int fromX, int fromY, int fromRight, int fromTop, int toX, int toY, int toRight, int toTop, int mask);

    /// <summary>Sets the location of one attribute in the bound vertex array.</summary>
    public static void SetAttribute(uint index, int size, int type, int stride, int offset)
    {
        Rlgl.SetVertexAttribute(index, size, type, type != Float, stride, offset);
        Rlgl.EnableVertexAttribute(index);
    }

    private static nint Find(string name)
    {
        string library = OperatingSystem.IsWindows() ? "opengl32.dll"
            : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1";
        if (!NativeLibrary.TryLoad(library, out nint handle))
            return 0;

        // Functions newer than OpenGL 1.1 come from the driver, the old ones are plain exports.
        string? resolver = OperatingSystem.IsWindows() ? "wglGetProcAddress" : OperatingSystem.IsMacOS() ? null : "glXGetProcAddressARB";
        if (resolver is not null && NativeLibrary.TryGetExport(handle, resolver, out nint getAddress))
        {
            fixed (byte* text = Encoding.ASCII.GetBytes(name + '\0'))
            {
                nint found = ((delegate* unmanaged<byte*, nint>)getAddress)(text);
                if (found is not (0 or 1 or 2 or 3 or -1))      // all of these mean "not found"
                    return found;
            }
        }
        return NativeLibrary.TryGetExport(handle, name, out nint export) ? export : 0;
    }
}
