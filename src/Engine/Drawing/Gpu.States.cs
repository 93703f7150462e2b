using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <content>The card's drawing programs, and the state that it was last told.</content>
public static unsafe partial class Gpu
{
    private const string VertexSource = """
        layout(location = 0) in vec3 place;
        layout(location = 1) in vec2 uv;
        layout(location = 2) in vec4 colour;
        uniform mat4 matrix;
        out vec2 atUv;
        out vec4 atColour;
        void main() {
            gl_Position = matrix * vec4(place, 1.0);
            atUv = uv;
            atColour = colour;
        }
        """;

    /// <summary>One text for all programs; the switches are set in front of it, so that plain pictures pay for nothing else.
    /// </summary>
    private const string PixelSource = """
        in vec2 atUv;
        in vec4 atColour;
        uniform sampler2D picture;
        uniform vec4 tint;
        out vec4 result;
        void main() {
        #ifdef EVEN
            // The filter mixes two pixels within half a screen pixel of where they meet; elsewhere it is held to the middle
            // of one.
            vec2 size = vec2(textureSize(picture, 0)), at = atUv * size, seam = round(at);
            vec4 c = texture(picture, (seam + clamp((at - seam) / fwidth(at), -0.5, 0.5)) / size);
        #elif defined(TEXTURED)
            vec4 c = texture(picture, atUv);
        #else
            vec4 c = vec4(1.0);
        #endif
        #ifdef TINT
            c = mix(c, vec4(tint.rgb, 1.0) * c.a, tint.a);
        #endif
        #ifndef UNTINTED
            c *= atColour;
        #endif
        #if DISCARD == 1
            if (c.a < 0.01) discard;
        #elif DISCARD == 2
            if (c.a <= 0.99) discard;
        #elif DISCARD == 3
            if (c.a > 0.99) discard;
        #endif
            result = c;
        }
        """;

    private sealed class Program
    {
        public uint Name;
        public int MatrixPlace, TintPlace;
        public Matrix4x4 Matrix;
        public uint Tint;
    }

    private static readonly Program?[] Programs = new Program?[64];
    private static Program? currentProgram_;
    private static State applied_;
    private static bool appliedValid_;
    private static Scissor appliedScissor_;

    private static void UseProgram(in State state, Texture? texture, int matrix)
    {
        int key = state.ShaderBits | (texture is not null ? 16 : 0) | (texture is { EvenPixels: true } ? 32 : 0);
        Program program = Programs[key] ??= Compile(key);
        if (currentProgram_ != program)
        {
            currentProgram_ = program;
            gl_.UseProgram(program.Name);
        }

        if (texture is not null)
            BindTexture(texture);
        ref Matrix4x4 wanted = ref matrices_[matrix];
        if (!Same(program.Matrix, wanted))
        {
            program.Matrix = wanted;
            // Row vectors here, column vectors there: the same sixteen numbers.
            fixed (Matrix4x4* data = &program.Matrix)
                gl_.UniformMatrix4(program.MatrixPlace, 1, false, (float*)data);
        }

        if (state.HasTint && program.Tint != state.Tint)
        {
            uint tint = program.Tint = state.Tint;
            gl_.Uniform4(program.TintPlace,
                (tint >> 16 & 255) / 255f, (tint >> 8 & 255) / 255f, (tint & 255) / 255f, (tint >> 24) / 255f);
        }
    }

    private static Program Compile(int key)
    {
        string switches = $"#define DISCARD {key & 3}\n";
        if ((key & 4) != 0)
            switches += "#define UNTINTED\n";
        if ((key & 8) != 0)
            switches += "#define TINT\n";
        if ((key & 16) != 0)
            switches += "#define TEXTURED\n";
        if ((key & 32) != 0)
            switches += "#define EVEN\n";
        uint name = gl_.CreateProgram();
        uint vertex = CompileShader(ShaderType.VertexShader, VertexSource);
        uint pixel = CompileShader(ShaderType.FragmentShader, switches + PixelSource);
        gl_.AttachShader(name, vertex);
        gl_.AttachShader(name, pixel);
        gl_.LinkProgram(name);
        gl_.GetProgram(name, ProgramPropertyARB.LinkStatus, out int linked);
        if (linked == 0)
            throw new HostException("the card refuses a drawing program: " + gl_.GetProgramInfoLog(name));
        gl_.DeleteShader(vertex);
        gl_.DeleteShader(pixel);
        return new Program
        {
            Name = name,
            MatrixPlace = gl_.GetUniformLocation(name, "matrix"),
            TintPlace = gl_.GetUniformLocation(name, "tint"),
        };
    }

    private static uint CompileShader(ShaderType type, string source)
    {
        uint shader = gl_.CreateShader(type);
        gl_.ShaderSource(shader, "#version 330 core\n" + source);
        gl_.CompileShader(shader);
        gl_.GetShader(shader, ShaderParameterName.CompileStatus, out int compiled);
        if (compiled == 0)
            throw new HostException("the card refuses a drawing program: " + gl_.GetShaderInfoLog(shader));
        return shader;
    }

    private static void ForgetStates()
    {
        Array.Clear(Programs);
        currentProgram_ = null;
        boundTexture_ = null;
        appliedScissor_ = default;
        appliedValid_ = targetBound_ = false;
    }

    private static void ApplyScissor(Scissor next)
    {
        if (next == appliedScissor_)
            return;
        if (next.On != appliedScissor_.On)
        {
            if (next.On)
                gl_.Enable(EnableCap.ScissorTest);
            else
                gl_.Disable(EnableCap.ScissorTest);
        }

        if (next.On)
            gl_.Scissor(next.X, next.Y, (uint)next.Width, (uint)next.Height);
        appliedScissor_ = next;
    }

    private static void ApplyState(in State state)
    {
        if (appliedValid_ && state == applied_)
            return;
        bool all = !appliedValid_;
        if (all || state.Blend != applied_.Blend)
            ApplyBlend(state.Blend);
        if (all || state.Depth != applied_.Depth)
        {
            if (state.Depth == Depth.Off)
                gl_.Disable(EnableCap.DepthTest);
            else
                gl_.Enable(EnableCap.DepthTest);
            gl_.DepthFunc(DepthFunction.Lequal);
            gl_.DepthMask(state.Depth == Depth.TestAndWrite);
        }

        if (all || state.Stencil != applied_.Stencil)
            ApplyStencil(state.Stencil);
        if (all || state.ColourMask != applied_.ColourMask)
            gl_.ColorMask(state.ColourMask, state.ColourMask, state.ColourMask, state.ColourMask);
        applied_ = state;
        appliedValid_ = true;
    }

    private static void ApplyBlend(Blend blend)
    {
        if (blend == Blend.Off)
        {
            gl_.Disable(EnableCap.Blend);
            return;
        }

        gl_.Enable(EnableCap.Blend);
        gl_.BlendEquation(blend is Blend.Subtract or Blend.SubtractAll
            ? BlendEquationModeEXT.FuncReverseSubtract : BlendEquationModeEXT.FuncAdd);
        BlendingFactor source = blend == Blend.Knockout ? BlendingFactor.Zero : BlendingFactor.SrcAlpha;
        BlendingFactor target = blend is Blend.Alpha or Blend.Knockout ? BlendingFactor.OneMinusSrcAlpha : BlendingFactor.One;
        if (blend is Blend.Add or Blend.SubtractAll)
            gl_.BlendFunc(source, target);
        else
            gl_.BlendFuncSeparate(source, target, BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
    }

    private static void ApplyStencil(Stencil stencil)
    {
        if (stencil == Stencil.Off)
        {
            gl_.Disable(EnableCap.StencilTest);
            return;
        }

        gl_.Enable(EnableCap.StencilTest);
        gl_.StencilMask(0xFF);
        if (stencil == Stencil.Inside)
        {
            gl_.StencilFunc(StencilFunction.Notequal, 0, 0xFF);
            gl_.StencilOp(StencilOp.Keep, StencilOp.Keep, StencilOp.Keep);
        }
        else
        {
            gl_.StencilFunc(StencilFunction.Always, stencil == Stencil.WriteOne ? 1 : 0, 0xFF);
            gl_.StencilOp(StencilOp.Replace, StencilOp.Replace, StencilOp.Replace);
        }
    }
}
