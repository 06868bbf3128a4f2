/*
 * Resolves each OpenGL function once into a static function pointer, so that the drawing code
 * calls the driver directly, without delegates or marshalling. The pointer fields are filled
 * together when the type is initialized, each through GlLibrary.Find, which throws if the function
 * is missing. One missing function therefore makes all of them unreachable, with a
 * TypeInitializationException. The constants are compiled into the code that uses them and need no
 * initialization. Calls go unmanaged, so pointers handed over must stay fixed during the call, and
 * OpenGL's own errors don't become exceptions.
 */
namespace Diorama.Drawing.Gpu;

/// <summary>The OpenGL 3.3 functions and constants in use, with their original names and parameters.</summary>
internal static unsafe class Gl
{
    /// <summary>
    /// These two are bits and can be joined for Clear: 0x4000 | 0x100 = 0x4100 clears colour and
    /// depth in one call.
    /// </summary>
    public const uint ColorBufferBit = 0x4000, DepthBufferBit = 0x100;
    public const uint Triangles = 4;
    /// <summary>
    /// Factors for BlendFunc. SourceAlpha with OneMinusSourceAlpha mixes by opacity: an alpha of
    /// 0.25 takes a quarter of the new colour and three quarters of the old.
    /// </summary>
    public const uint One = 1, SourceAlpha = 0x302, OneMinusSourceAlpha = 0x303;
    /// <summary>
    /// Values for different calls: a depth comparison, the sides for CullFace and the winding for
    /// FrontFace. Without a FrontFace call, OpenGL takes counter-clockwise triangles as front.
    /// </summary>
    public const uint LessOrEqual = 0x203, Front = 0x404, Back = 0x405, Clockwise = 0x900;
    /// <summary>
    /// Switches for Enable and Disable. DepthClamp keeps geometry beyond the near and far planes
    /// and clamps its depth instead of clipping it.
    /// </summary>
    public const uint CullFaceTest = 0xB44, DepthTest = 0xB71, Blend = 0xBE2, ScissorTest = 0xC11, PolygonOffsetFill = 0x8037, DepthClamp = 0x864F;
    public const uint UnpackAlignment = 0xCF5, PackAlignment = 0xD05, RendererName = 0x1F01;
    /// <summary>
    /// Texture units are counted up from Texture0, so unit 3 is 0x84C0 + 3 = 0x84C3.
    /// </summary>
    public const uint Texture2D = 0xDE1, Texture0 = 0x84C0, MinFilter = 0x2801, MagFilter = 0x2800, WrapS = 0x2802, WrapT = 0x2803, MaxLevel = 0x813D;
    /// <summary>
    /// LinearMipmapLinear is valid only as MinFilter, because enlarging never uses mipmaps.
    /// CompareToTexture is the value for CompareMode that makes a depth texture return comparison
    /// results instead of depths.
    /// </summary>
    public const uint Nearest = 0x2600, Linear = 0x2601, LinearMipmapLinear = 0x2703, Repeat = 0x2901, ClampToEdge = 0x812F, CompareMode = 0x884C, CompareFunction = 0x884D, CompareToTexture = 0x884E;
    /// <summary>
    /// The component sizes decide offsets and strides: 1 byte for UnsignedByte, 2 for the shorts
    /// and HalfFloat, 4 for UnsignedInt and Float.
    /// </summary>
    public const uint UnsignedByte = 0x1401, Short = 0x1402, UnsignedShort = 0x1403, UnsignedInt = 0x1405, Float = 0x1406, HalfFloat = 0x140B;
    /// <summary>
    /// The names without a number describe pixels in the program's memory. Those with bit counts
    /// are formats of the storage on the GPU.
    /// </summary>
    public const uint Red = 0x1903, Rgba = 0x1908, DepthComponent = 0x1902, Red8 = 0x8229, Rgba8 = 0x8058, Rgba16Float = 0x881A, RedGreen16 = 0x822C, Depth24 = 0x81A6;
    /// <summary>
    /// StaticDraw and StreamDraw are only hints about how often the data changes; either kind of
    /// buffer can be rewritten.
    /// </summary>
    public const uint ArrayBuffer = 0x8892, ElementArrayBuffer = 0x8893, StaticDraw = 0x88E4, StreamDraw = 0x88E0;
    public const uint VertexShader = 0x8B31, FragmentShader = 0x8B30, CompileStatus = 0x8B81, LinkStatus = 0x8B82;
    /// <summary>
    /// TimeElapsed counts nanoseconds, which is why GpuClock divides by 1e6: 16,600,000 becomes
    /// 16.6 ms.
    /// </summary>
    public const uint TimeElapsed = 0x88BF, QueryResult = 0x8866, QueryResultAvailable = 0x8867;
    /// <summary>
    /// Binding to Framebuffer sets both the read and the draw side. Copies set the two sides
    /// separately.
    /// </summary>
    public const uint Framebuffer = 0x8D40, ReadFramebuffer = 0x8CA8, DrawFramebuffer = 0x8CA9, Renderbuffer = 0x8D41, ColorAttachment = 0x8CE0, DepthAttachment = 0x8D00, FramebufferComplete = 0x8CD5;

    /// <summary>
    /// Switches stay as they are until changed, so each drawing step has to set the ones it depends
    /// on.
    /// </summary>
    public static readonly delegate* unmanaged<uint, void> Enable = (delegate* unmanaged<uint, void>)GlLibrary.Find("glEnable");
    public static readonly delegate* unmanaged<uint, void> Disable = (delegate* unmanaged<uint, void>)GlLibrary.Find("glDisable");
    /// <summary>
    /// Has an effect only while Blend is enabled.
    /// </summary>
    public static readonly delegate* unmanaged<uint, uint, void> BlendFunc = (delegate* unmanaged<uint, uint, void>)GlLibrary.Find("glBlendFunc");
    /// <summary>
    /// The bytes stand for OpenGL's booleans, 0 or 1. The mask limits Clear as well as drawing, so
    /// it has to be restored after use.
    /// </summary>
    public static readonly delegate* unmanaged<byte, byte, byte, byte, void> ColorMask = (delegate* unmanaged<byte, byte, byte, byte, void>)GlLibrary.Find("glColorMask");
    /// <summary>
    /// With 0, Clear leaves the depth buffer untouched too.
    /// </summary>
    public static readonly delegate* unmanaged<byte, void> DepthMask = (delegate* unmanaged<byte, void>)GlLibrary.Find("glDepthMask");
    public static readonly delegate* unmanaged<uint, void> CullFace = (delegate* unmanaged<uint, void>)GlLibrary.Find("glCullFace");
    public static readonly delegate* unmanaged<uint, void> FrontFace = (delegate* unmanaged<uint, void>)GlLibrary.Find("glFrontFace");
    /// <summary>
    /// The first value scales with the slope of the triangle, the second is constant. Both count
    /// only while PolygonOffsetFill is enabled.
    /// </summary>
    public static readonly delegate* unmanaged<float, float, void> PolygonOffset = (delegate* unmanaged<float, float, void>)GlLibrary.Find("glPolygonOffset");
    /// <summary>
    /// Takes the lower left corner, then width and height in pixels. It doesn't limit Clear; only
    /// the scissor does.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, int, void> Viewport = (delegate* unmanaged<int, int, int, int, void>)GlLibrary.Find("glViewport");
    public static readonly delegate* unmanaged<int, int, int, int, void> Scissor = (delegate* unmanaged<int, int, int, int, void>)GlLibrary.Find("glScissor");
    /// <summary>
    /// Only stores the colour. The next Clear with ColorBufferBit applies it.
    /// </summary>
    public static readonly delegate* unmanaged<float, float, float, float, void> ClearColor = (delegate* unmanaged<float, float, float, float, void>)GlLibrary.Find("glClearColor");
    public static readonly delegate* unmanaged<uint, void> Clear = (delegate* unmanaged<uint, void>)GlLibrary.Find("glClear");
    /// <summary>
    /// The setting belongs to the context, not to a texture, so it also holds for later uploads or
    /// reads.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, void> PixelStorei = (delegate* unmanaged<uint, int, void>)GlLibrary.Find("glPixelStorei");
    /// <summary>
    /// Writing into the program's memory makes the call wait until the GPU has finished the drawing
    /// before it.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, int, uint, uint, void*, void> ReadPixels = (delegate* unmanaged<int, int, int, int, uint, uint, void*, void>)GlLibrary.Find("glReadPixels");
    /// <summary>
    /// Sends the pending commands off without waiting for them, while Finish blocks until the GPU
    /// has completed them.
    /// </summary>
    public static readonly delegate* unmanaged<void> Flush = (delegate* unmanaged<void>)GlLibrary.Find("glFlush");
    public static readonly delegate* unmanaged<void> Finish = (delegate* unmanaged<void>)GlLibrary.Find("glFinish");
    /// <summary>
    /// Writes as many integers as the queried value has, so the memory behind the pointer must be
    /// large enough for that name.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int*, void> GetIntegerv = (delegate* unmanaged<uint, int*, void>)GlLibrary.Find("glGetIntegerv");
    /// <summary>
    /// The text belongs to the driver and must not be freed. The pointer is null if the query
    /// fails.
    /// </summary>
    public static readonly delegate* unmanaged<uint, byte*> GetString = (delegate* unmanaged<uint, byte*>)GlLibrary.Find("glGetString");

    /// <summary>
    /// Like the other Gen functions, it takes a count and room for that many names. The object
    /// itself comes into being when the name is first bound.
    /// </summary>
    public static readonly delegate* unmanaged<int, uint*, void> GenTextures = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glGenTextures");
    /// <summary>
    /// Like the other Delete functions that take a list, it ignores zeros, so a cleared field can
    /// be passed again.
    /// </summary>
    public static readonly delegate* unmanaged<int, uint*, void> DeleteTextures = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glDeleteTextures");
    /// <summary>
    /// Binds to the unit chosen last with ActiveTexture, so that call has to come first.
    /// </summary>
    public static readonly delegate* unmanaged<uint, uint, void> BindTexture = (delegate* unmanaged<uint, uint, void>)GlLibrary.Find("glBindTexture");
    public static readonly delegate* unmanaged<uint, void> ActiveTexture = (delegate* unmanaged<uint, void>)GlLibrary.Find("glActiveTexture");
    /// <summary>
    /// The integers are level, storage format, width, height and border, which must be 0. Null
    /// pixels reserve the memory without filling it.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void> TexImage2D = (delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void>)GlLibrary.Find("glTexImage2D");
    /// <summary>
    /// Replaces a part of existing storage: level, x, y, width and height. TexImage2D has to have
    /// created that level before.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void> TexSubImage2D = (delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void>)GlLibrary.Find("glTexSubImage2D");
    /// <summary>
    /// Changes the texture bound to the active unit, and the setting stays with that texture.
    /// </summary>
    public static readonly delegate* unmanaged<uint, uint, int, void> TexParameteri = (delegate* unmanaged<uint, uint, int, void>)GlLibrary.Find("glTexParameteri");
    public static readonly delegate* unmanaged<int, uint*, void> GenSamplers = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glGenSamplers");
    public static readonly delegate* unmanaged<int, uint*, void> DeleteSamplers = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glDeleteSamplers");
    /// <summary>
    /// Takes the plain unit number, not Texture0 + unit. A bound sampler overrides the texture's
    /// own filter and wrap settings until 0 is bound.
    /// </summary>
    public static readonly delegate* unmanaged<uint, uint, void> BindSampler = (delegate* unmanaged<uint, uint, void>)GlLibrary.Find("glBindSampler");
    public static readonly delegate* unmanaged<uint, uint, int, void> SamplerParameteri = (delegate* unmanaged<uint, uint, int, void>)GlLibrary.Find("glSamplerParameteri");

    public static readonly delegate* unmanaged<int, uint*, void> GenBuffers = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glGenBuffers");
    public static readonly delegate* unmanaged<int, uint*, void> DeleteBuffers = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glDeleteBuffers");
    /// <summary>
    /// The binding of ElementArrayBuffer is stored in the bound vertex array, that of ArrayBuffer
    /// is not.
    /// </summary>
    public static readonly delegate* unmanaged<uint, uint, void> BindBuffer = (delegate* unmanaged<uint, uint, void>)GlLibrary.Find("glBindBuffer");
    /// <summary>
    /// The size is in bytes. The call replaces the whole storage, including its size.
    /// </summary>
    public static readonly delegate* unmanaged<uint, nint, void*, uint, void> BufferData = (delegate* unmanaged<uint, nint, void*, uint, void>)GlLibrary.Find("glBufferData");
    public static readonly delegate* unmanaged<int, uint*, void> GenVertexArrays = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glGenVertexArrays");
    public static readonly delegate* unmanaged<int, uint*, void> DeleteVertexArrays = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glDeleteVertexArrays");
    /// <summary>
    /// The core profile draws nothing without a bound vertex array, even if the shader reads no
    /// attributes.
    /// </summary>
    public static readonly delegate* unmanaged<uint, void> BindVertexArray = (delegate* unmanaged<uint, void>)GlLibrary.Find("glBindVertexArray");
    public static readonly delegate* unmanaged<uint, void> EnableVertexAttribArray = (delegate* unmanaged<uint, void>)GlLibrary.Find("glEnableVertexAttribArray");
    /// <summary>
    /// Takes place, component count, type, normalization, stride and offset. The last pointer is
    /// really a byte offset into the buffer bound to ArrayBuffer at this moment, which the vertex
    /// array remembers.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, uint, byte, int, void*, void> VertexAttribPointer = (delegate* unmanaged<uint, int, uint, byte, int, void*, void>)GlLibrary.Find("glVertexAttribPointer");
    /// <summary>
    /// A divisor of 1 moves the attribute on once per instance, 0 once per vertex.
    /// </summary>
    public static readonly delegate* unmanaged<uint, uint, void> VertexAttribDivisor = (delegate* unmanaged<uint, uint, void>)GlLibrary.Find("glVertexAttribDivisor");
    public static readonly delegate* unmanaged<uint, int, int, void> DrawArrays = (delegate* unmanaged<uint, int, int, void>)GlLibrary.Find("glDrawArrays");
    /// <summary>
    /// The count is in indices, not triangles, and the pointer is a byte offset into the bound
    /// index buffer: starting at the sixth int means 5 × 4 = 20.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, uint, void*, void> DrawElements = (delegate* unmanaged<uint, int, uint, void*, void>)GlLibrary.Find("glDrawElements");
    /// <summary>
    /// The last number is added to each index: index 2 with a base of 100 reads vertex 102.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, uint, void*, int, void> DrawElementsBaseVertex = (delegate* unmanaged<uint, int, uint, void*, int, void>)GlLibrary.Find("glDrawElementsBaseVertex");
    /// <summary>
    /// The last number is how many instances to draw.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, uint, void*, int, void> DrawElementsInstanced = (delegate* unmanaged<uint, int, uint, void*, int, void>)GlLibrary.Find("glDrawElementsInstanced");

    public static readonly delegate* unmanaged<uint, uint> CreateShader = (delegate* unmanaged<uint, uint>)GlLibrary.Find("glCreateShader");
    /// <summary>
    /// The driver copies the text during the call. With lengths given, the text needs no
    /// terminating zero.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, byte**, int*, void> ShaderSource = (delegate* unmanaged<uint, int, byte**, int*, void>)GlLibrary.Find("glShaderSource");
    /// <summary>
    /// Reports no failure by itself; CompileStatus has to be asked for afterwards.
    /// </summary>
    public static readonly delegate* unmanaged<uint, void> CompileShader = (delegate* unmanaged<uint, void>)GlLibrary.Find("glCompileShader");
    public static readonly delegate* unmanaged<uint, uint, int*, void> GetShaderiv = (delegate* unmanaged<uint, uint, int*, void>)GlLibrary.Find("glGetShaderiv");
    public static readonly delegate* unmanaged<uint, int, int*, byte*, void> GetShaderInfoLog = (delegate* unmanaged<uint, int, int*, byte*, void>)GlLibrary.Find("glGetShaderInfoLog");
    /// <summary>
    /// A shader that is still attached to a program is only marked and goes away with that program.
    /// </summary>
    public static readonly delegate* unmanaged<uint, void> DeleteShader = (delegate* unmanaged<uint, void>)GlLibrary.Find("glDeleteShader");
    public static readonly delegate* unmanaged<uint> CreateProgram = (delegate* unmanaged<uint>)GlLibrary.Find("glCreateProgram");
    public static readonly delegate* unmanaged<uint, uint, void> AttachShader = (delegate* unmanaged<uint, uint, void>)GlLibrary.Find("glAttachShader");
    public static readonly delegate* unmanaged<uint, void> LinkProgram = (delegate* unmanaged<uint, void>)GlLibrary.Find("glLinkProgram");
    public static readonly delegate* unmanaged<uint, uint, int*, void> GetProgramiv = (delegate* unmanaged<uint, uint, int*, void>)GlLibrary.Find("glGetProgramiv");
    public static readonly delegate* unmanaged<uint, int, int*, byte*, void> GetProgramInfoLog = (delegate* unmanaged<uint, int, int*, byte*, void>)GlLibrary.Find("glGetProgramInfoLog");
    /// <summary>
    /// The Uniform functions below write into the program chosen here.
    /// </summary>
    public static readonly delegate* unmanaged<uint, void> UseProgram = (delegate* unmanaged<uint, void>)GlLibrary.Find("glUseProgram");
    public static readonly delegate* unmanaged<uint, void> DeleteProgram = (delegate* unmanaged<uint, void>)GlLibrary.Find("glDeleteProgram");
    /// <summary>
    /// Needs a linked program. The result is -1 for a name that the shader lacks or that the
    /// compiler removed as unused.
    /// </summary>
    public static readonly delegate* unmanaged<uint, byte*, int> GetUniformLocation = (delegate* unmanaged<uint, byte*, int>)GlLibrary.Find("glGetUniformLocation");
    /// <summary>
    /// Like the other Uniform functions, it silently ignores the place -1. Samplers are set with
    /// this one, to the number of their unit.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, void> Uniform1i = (delegate* unmanaged<int, int, void>)GlLibrary.Find("glUniform1i");
    public static readonly delegate* unmanaged<int, int, int, void> Uniform2i = (delegate* unmanaged<int, int, int, void>)GlLibrary.Find("glUniform2i");
    public static readonly delegate* unmanaged<int, float, void> Uniform1f = (delegate* unmanaged<int, float, void>)GlLibrary.Find("glUniform1f");
    public static readonly delegate* unmanaged<int, float, float, void> Uniform2f = (delegate* unmanaged<int, float, float, void>)GlLibrary.Find("glUniform2f");
    public static readonly delegate* unmanaged<int, float, float, float, void> Uniform3f = (delegate* unmanaged<int, float, float, float, void>)GlLibrary.Find("glUniform3f");
    public static readonly delegate* unmanaged<int, float, float, float, float, void> Uniform4f = (delegate* unmanaged<int, float, float, float, float, void>)GlLibrary.Find("glUniform4f");
    /// <summary>
    /// Takes the place, the number of matrices, whether to transpose, and 16 floats per matrix.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, byte, float*, void> UniformMatrix4fv = (delegate* unmanaged<int, int, byte, float*, void>)GlLibrary.Find("glUniformMatrix4fv");

    public static readonly delegate* unmanaged<int, uint*, void> GenFramebuffers = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glGenFramebuffers");
    public static readonly delegate* unmanaged<int, uint*, void> DeleteFramebuffers = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glDeleteFramebuffers");
    /// <summary>
    /// The name 0 stands for the window.
    /// </summary>
    public static readonly delegate* unmanaged<uint, uint, void> BindFramebuffer = (delegate* unmanaged<uint, uint, void>)GlLibrary.Find("glBindFramebuffer");
    public static readonly delegate* unmanaged<uint, uint, uint, uint, int, void> FramebufferTexture2D = (delegate* unmanaged<uint, uint, uint, uint, int, void>)GlLibrary.Find("glFramebufferTexture2D");
    public static readonly delegate* unmanaged<uint, uint, uint, uint, void> FramebufferRenderbuffer = (delegate* unmanaged<uint, uint, uint, uint, void>)GlLibrary.Find("glFramebufferRenderbuffer");
    public static readonly delegate* unmanaged<uint, uint> CheckFramebufferStatus = (delegate* unmanaged<uint, uint>)GlLibrary.Find("glCheckFramebufferStatus");
    /// <summary>
    /// Both rectangles are given by two opposite corners, not by corner and size. The scissor test
    /// limits what gets written.
    /// </summary>
    public static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void> BlitFramebuffer = (delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void>)GlLibrary.Find("glBlitFramebuffer");
    /// <summary>
    /// The list is stored in the bound framebuffer, so it has to be set once per framebuffer, not
    /// per frame.
    /// </summary>
    public static readonly delegate* unmanaged<int, uint*, void> DrawBuffers = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glDrawBuffers");
    public static readonly delegate* unmanaged<uint, void> ReadBuffer = (delegate* unmanaged<uint, void>)GlLibrary.Find("glReadBuffer");
    public static readonly delegate* unmanaged<int, uint*, void> GenRenderbuffers = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glGenRenderbuffers");
    public static readonly delegate* unmanaged<int, uint*, void> DeleteRenderbuffers = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glDeleteRenderbuffers");
    public static readonly delegate* unmanaged<uint, uint, void> BindRenderbuffer = (delegate* unmanaged<uint, uint, void>)GlLibrary.Find("glBindRenderbuffer");
    /// <summary>
    /// The first integer is the sample count, which must be the same for all attachments of a
    /// framebuffer.
    /// </summary>
    public static readonly delegate* unmanaged<uint, int, uint, int, int, void> RenderbufferStorageMultisample = (delegate* unmanaged<uint, int, uint, int, int, void>)GlLibrary.Find("glRenderbufferStorageMultisample");

    public static readonly delegate* unmanaged<int, uint*, void> GenQueries = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glGenQueries");
    public static readonly delegate* unmanaged<int, uint*, void> DeleteQueries = (delegate* unmanaged<int, uint*, void>)GlLibrary.Find("glDeleteQueries");
    /// <summary>
    /// Only one query per kind can run at a time, so Begin and End can't be nested for TimeElapsed.
    /// </summary>
    public static readonly delegate* unmanaged<uint, uint, void> BeginQuery = (delegate* unmanaged<uint, uint, void>)GlLibrary.Find("glBeginQuery");
    public static readonly delegate* unmanaged<uint, void> EndQuery = (delegate* unmanaged<uint, void>)GlLibrary.Find("glEndQuery");
    /// <summary>
    /// Asking for QueryResult waits for the GPU unless QueryResultAvailable has answered with
    /// something other than 0.
    /// </summary>
    public static readonly delegate* unmanaged<uint, uint, uint*, void> GetQueryObjectuiv = (delegate* unmanaged<uint, uint, uint*, void>)GlLibrary.Find("glGetQueryObjectuiv");
}
