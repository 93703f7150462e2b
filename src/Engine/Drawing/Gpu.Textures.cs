using System.Threading;
using Silk.NET.OpenGL;

namespace Engine;

public static unsafe partial class Gpu
{
    private static readonly Lock ForgottenLock = new();
    private static Texture? boundTexture_;

    /// <summary>Draws what is pending if it may still need the texture's old pixels.</summary>
    internal static void FlushIfUsed(Texture texture)
    {
        if (gl_ is null)
            return;
        for (int i = 0; i < commandCount_; i++)
        {
            if (commands_[i].Texture != texture)
                continue;
            Flush();
            return;
        }
    }

    internal static void Upload(Texture texture)
    {
        if (gl_ is null)
            throw new InvalidOperationException("no window is open");
        if (texture.Name == 0)
            texture.Name = gl_.GenTexture();
        BindTexture(texture);
        bool alpha = texture.Format == PixelFormat.Alpha8;
        fixed (byte* data = texture.Pixels)
        {
            gl_.TexImage2D(TextureTarget.Texture2D, 0, alpha ? InternalFormat.R8 : InternalFormat.Rgba8, (uint)texture.Width,
                (uint)texture.Height, 0, alpha ? Silk.NET.OpenGL.PixelFormat.Red : Silk.NET.OpenGL.PixelFormat.Rgba,
                PixelType.UnsignedByte, data);
        }

        SetParameters(texture);
    }

    internal static void Upload(Texture texture, int x, int y, int width, int height)
    {
        if (width <= 0 || height <= 0)
            return;
        BindTexture(texture);
        bool alpha = texture.Format == PixelFormat.Alpha8;
        gl_.PixelStore(PixelStoreParameter.UnpackRowLength, texture.Width);
        fixed (byte* data = texture.Pixels)
        {
            gl_.TexSubImage2D(TextureTarget.Texture2D, 0, x, y, (uint)width, (uint)height,
                alpha ? Silk.NET.OpenGL.PixelFormat.Red : Silk.NET.OpenGL.PixelFormat.Rgba, PixelType.UnsignedByte,
                data + (y * texture.Width + x) * (alpha ? 1 : 4));
        }

        gl_.PixelStore(PixelStoreParameter.UnpackRowLength, 0);
    }

    internal static void SetParameters(Texture texture)
    {
        BindTexture(texture);
        int filter = (int)(texture.Smooth || texture.EvenPixels ? GLEnum.Linear : GLEnum.Nearest);
        int wrap = (int)(texture.Repeat ? GLEnum.Repeat : GLEnum.ClampToEdge);
        gl_.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, filter);
        gl_.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, filter);
        gl_.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, wrap);
        gl_.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, wrap);
        gl_.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxLevel, 0);
        if (texture.Format == PixelFormat.Alpha8)
        {
            gl_.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureSwizzleR, (int)GLEnum.One);
            gl_.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureSwizzleG, (int)GLEnum.One);
            gl_.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureSwizzleB, (int)GLEnum.One);
            gl_.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureSwizzleA, (int)GLEnum.Red);
        }
        else if (texture.Format is PixelFormat.Rgb24 or PixelFormat.Rgb565)
        {
            gl_.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureSwizzleA, (int)GLEnum.One);
        }
    }

    private static void BindTexture(Texture texture)
    {
        if (boundTexture_ == texture)
            return;
        boundTexture_ = texture;
        gl_.BindTexture(TextureTarget.Texture2D, texture.Name);
    }

    internal static void CreateTarget(Target created)
    {
        if (gl_ is null)
            throw new InvalidOperationException("no window is open");
        Flush();
        created.Name = gl_.GenTexture();
        Upload(created);
        created.Framebuffer = gl_.GenFramebuffer();
        created.DepthStencil = gl_.GenRenderbuffer();
        gl_.BindRenderbuffer(RenderbufferTarget.Renderbuffer, created.DepthStencil);
        gl_.RenderbufferStorage(RenderbufferTarget.Renderbuffer, InternalFormat.Depth24Stencil8,
            (uint)created.Width, (uint)created.Height);
        gl_.GetRenderbufferParameter(RenderbufferTarget.Renderbuffer, RenderbufferParameterName.DepthSize, out int bits);
        created.DepthBits = bits;
        gl_.BindFramebuffer(FramebufferTarget.Framebuffer, created.Framebuffer);
        gl_.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0,
            TextureTarget.Texture2D, created.Name, 0);
        gl_.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthStencilAttachment,
            RenderbufferTarget.Renderbuffer, created.DepthStencil);
        GLEnum status = gl_.CheckFramebufferStatus(FramebufferTarget.Framebuffer);
        if (status != GLEnum.FramebufferComplete)
            throw new HostException($"cannot draw into a picture of {created.Width} x {created.Height}: {status}");
        ApplyScissor(default);
        gl_.ColorMask(true, true, true, true);
        gl_.DepthMask(true);
        appliedValid_ = false;
        gl_.ClearColor(0, 0, 0, 0);
        gl_.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit | ClearBufferMask.StencilBufferBit);
        targetBound_ = false;
    }

    internal static byte[] Read(Target source, int x, int y, int width, int height)
    {
        Flush();
        byte[] pixels = new byte[width * height * 4];
        gl_.BindFramebuffer(FramebufferTarget.Framebuffer, source.Framebuffer);
        fixed (byte* data = pixels)
            gl_.ReadPixels(x, y, (uint)width, (uint)height, Silk.NET.OpenGL.PixelFormat.Rgba, PixelType.UnsignedByte, data);
        targetBound_ = false;
        return pixels;
    }

    /// <summary>Fills one picture with another, whose middle shows when their shapes differ.</summary>
    internal static void Blit(Target from, Target to)
    {
        float scale = Math.Max((float)to.Width / from.Width, (float)to.Height / from.Height);
        int width = (int)MathF.Round(from.Width * scale), height = (int)MathF.Round(from.Height * scale);
        Blit(from, to.Framebuffer, width, height, (to.Width - width) / 2, (to.Height - height) / 2);
    }

    /// <summary>Puts the window's picture on the screen.</summary>
    internal static void Present(int width, int height)
    {
        Flush();
        Blit(window_!, 0, width, height, 0, 0);
    }

    private static void Blit(Target from, uint framebuffer, int width, int height, int x, int y)
    {
        Flush();
        ApplyScissor(default);
        gl_.BindFramebuffer(FramebufferTarget.ReadFramebuffer, from.Framebuffer);
        gl_.BindFramebuffer(FramebufferTarget.DrawFramebuffer, framebuffer);
        gl_.BlitFramebuffer(0, 0, from.Width, from.Height, x, y, x + width, y + height,
            ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
        targetBound_ = false;
    }

    internal static void Forget(Texture texture)
    {
        if (texture.Name == 0)
            return;
        lock (ForgottenLock)
        {
            ForgottenTextures.Add(texture.Name);
            if (texture is not Target target)
                return;
            ForgottenFramebuffers.Add(target.Framebuffer);
            ForgottenFramebuffers.Add(target.DepthStencil);
        }
    }

    internal static void Forget(Mesh mesh)
    {
        if (mesh.Array == 0)
            return;
        lock (ForgottenLock)
        {
            ForgottenArrays.Add(mesh.Array);
            ForgottenBuffers.Add(mesh.Vertices);
            ForgottenBuffers.Add(mesh.Indexes);
        }

        mesh.Array = 0;
    }

    /// <summary>They went with the window.</summary>
    private static void ForgetNames()
    {
        lock (ForgottenLock)
        {
            ForgottenTextures.Clear();
            ForgottenFramebuffers.Clear();
            ForgottenArrays.Clear();
            ForgottenBuffers.Clear();
        }
    }

    private static void DeleteForgotten()
    {
        lock (ForgottenLock)
        {
            if (ForgottenTextures.Count + ForgottenArrays.Count == 0)
                return;
            foreach (uint name in ForgottenTextures)
                gl_.DeleteTexture(name);
            // Framebuffers and their depth buffers lie in pairs.
            for (int i = 0; i < ForgottenFramebuffers.Count; i += 2)
            {
                gl_.DeleteFramebuffer(ForgottenFramebuffers[i]);
                gl_.DeleteRenderbuffer(ForgottenFramebuffers[i + 1]);
            }

            foreach (uint name in ForgottenArrays)
                gl_.DeleteVertexArray(name);
            foreach (uint name in ForgottenBuffers)
                gl_.DeleteBuffer(name);
            ForgetNames();
            boundTexture_ = null;
            targetBound_ = false;
        }
    }
}
