using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// Draws triangles. Draws are collected and handed to the card together; neighbours of equal state, texture, matrix and
/// clip are joined, so callers never think about batches. Main thread only.
/// </summary>
public static unsafe partial class Gpu
{
    // A quad's two triangles use these corners, in the order in which callers write them.
    static readonly uint[] quadCorners = [0, 1, 2, 0, 2, 3];

    const int FirstVertices = 1 << 14, QuadsAtOnce = 1 << 14;

    static GL gl = null!;
    static readonly List<uint> forgottenTextures = [], forgottenBuffers = [], forgottenArrays = [], forgottenFramebuffers = [];

    static Vertex[] vertices = new Vertex[FirstVertices];
    static uint[] indexes = new uint[FirstVertices];
    static int vertexCount, indexCount;
    static Command[] commands = new Command[256];
    static int commandCount;
    static Matrix4x4[] matrices = new Matrix4x4[16];
    static int matrixCount;
    static uint streamArray, streamVertices, streamIndexes, quadIndexes;
    static Target? target;
    static Target? window;
    static Scissor scissor;

    enum Kind : byte { Quads, Triangles, Mesh }

    readonly record struct Scissor(bool On, int X, int Y, int Width, int Height);

    struct Command
    {
        public State State;
        public Texture? Texture;
        public Mesh? Mesh;
        public Scissor Scissor;
        public Kind Kind;
        public int Matrix, First, Count, BaseVertex;
    }

    /// <summary>Draw calls handed to the card since the program started.</summary>
    public static long DrawCalls { get; private set; }

    /// <summary>Draws are collected as ever and then dropped, and the window is not shown: for tools that play long games on a
    /// machine that draws in software. Textures and meshes still reach the card, so any frame can be a real one again.</summary>
    public static bool DropsDraws { get; set; }

    /// <summary>Windows opened so far; what lies on the card belongs to one of them.</summary>
    internal static int Windows { get; private set; }

    /// <summary>What is drawn into: the window's own picture unless set otherwise.</summary>
    public static Target CurrentTarget => target!;

    internal static string Open(Func<string, nint> address)
    {
        gl = GL.GetApi(name => address(name));
        var version = gl.GetStringS(StringName.Version) ?? "unknown";
        gl.GetInteger(GetPName.MajorVersion, out var major);
        gl.GetInteger(GetPName.MinorVersion, out var minor);
        if (major * 10 + minor < 33)
        {
            gl = null!;
            throw new HostException($"OpenGL 3.3 is needed, but the display offers {version}.");
        }
        Windows++;
        gl.Disable(EnableCap.CullFace);
        gl.Disable(EnableCap.Dither);
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        gl.PixelStore(PixelStoreParameter.PackAlignment, 1);
        (streamArray, streamVertices, streamIndexes) = CreateArray();

        var quads = new uint[QuadsAtOnce * 6];
        for (var i = 0; i < quads.Length; i++) quads[i] = (uint)(i / 6 * 4) + quadCorners[i % 6];
        quadIndexes = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, quadIndexes);
        fixed (uint* data = quads)
            gl.BufferData(BufferTargetARB.ElementArrayBuffer, (nuint)(quads.Length * 4), data, BufferUsageARB.StaticDraw);
        return version;
    }

    internal static void Close()
    {
        if (gl == null) return;
        commandCount = vertexCount = indexCount = matrixCount = 0;
        ForgetStates();
        TextFace.ForgetGlyphs();
        ForgetNames();
        window = target = null;
        scissor = default;
        group = null;
        gl.Dispose();
        gl = null!;
    }

    /// <summary>The window's picture, as large as the window; a new one after each change of size.</summary>
    internal static void SetWindow(int width, int height)
    {
        if (window != null && window.Width == width && window.Height == height) return;
        Flush();
        var old = window;
        window = new Target(width, height);
        if (old != null) Blit(old, window);
        if (target == null || target == old) target = window;
        old?.Dispose();
        SetTarget(null);
        ResetMatrix();
    }

    internal static Target Window => window!;

    internal static bool HasWindow => window != null;

    /// <summary>Draws go into this picture from now on; null is the window. The viewport covers the whole of it.</summary>
    public static void SetTarget(Target? next)
    {
        next ??= window;
        if (next == target) return;
        Flush();
        target = next;
        scissor = default;
        targetBound = false;
    }

    static bool targetBound;

    static void BindTarget()
    {
        if (targetBound) return;
        targetBound = true;
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, target!.Framebuffer);
        gl.Viewport(0, 0, (uint)target.Width, (uint)target.Height);
    }

    static Matrix4x4 PixelMatrix() => Matrix4x4.CreateOrthographicOffCenter(0, target!.Width, 0, target.Height, -1, 1);

    /// <summary>The matrix of the following draws (row vectors).</summary>
    public static void SetMatrix(in Matrix4x4 matrix)
    {
        if (matrixCount > 0 && Same(matrices[matrixCount - 1], matrix)) return;
        if (matrixCount == matrices.Length) Array.Resize(ref matrices, matrixCount * 2);
        matrices[matrixCount++] = matrix;
    }

    /// <summary>Back to pixels of the current target, counted from the bottom left, y upwards.</summary>
    public static void ResetMatrix() => SetMatrix(PixelMatrix());

    static bool Same(in Matrix4x4 a, in Matrix4x4 b) =>
        MemoryMarshal.AsBytes(new ReadOnlySpan<Matrix4x4>(in a))
            .SequenceEqual(MemoryMarshal.AsBytes(new ReadOnlySpan<Matrix4x4>(in b)));

    /// <summary>Ends the cut by <see cref="Group"/>.</summary>
    public static void ClearScissor() => scissor = default;

    static Scissor ShownPart =>
        target!.Shown is var (width, height) ? new Scissor(true, 0, target.Height - height, width, height) : default;

    /// <summary>Clears the target, whatever the scissor says. Colour as 0xAARRGGBB, or none.</summary>
    public static void Clear(int? argb, bool depth = false, bool stencil = false)
    {
        Flush();
        if (DropsDraws) return;
        BindTarget();
        ApplyScissor(ShownPart);
        ClearBufferMask mask = 0;
        if (argb is { } colour)
        {
            gl.ColorMask(true, true, true, true);
            appliedValid = false;
            gl.ClearColor(
                (colour >> 16 & 255) / 255f, (colour >> 8 & 255) / 255f, (colour & 255) / 255f, (colour >> 24 & 255) / 255f);
            mask |= ClearBufferMask.ColorBufferBit;
        }
        if (depth)
        {
            gl.DepthMask(true);
            appliedValid = false;
            mask |= ClearBufferMask.DepthBufferBit;
        }
        if (stencil) mask |= ClearBufferMask.StencilBufferBit;
        if (mask != 0) gl.Clear(mask);
    }

    /// <summary>
    /// Room for quads, four corners each in ring order, to be written before the next call. The quickest way to draw.
    /// </summary>
    public static Span<Vertex> Quads(in State state, Texture? texture, int count)
    {
        if (count > QuadsAtOnce) throw new ArgumentOutOfRangeException(nameof(count));
        var first = vertexCount;
        Reserve(count * 4);
        ref var last = ref Last();
        if (commandCount > 0 && last.Kind == Kind.Quads && Joins(last, state, texture) && last.Count + count <= QuadsAtOnce)
            last.Count += count;
        else Add(new Command { Kind = Kind.Quads, State = state, Texture = texture, First = first, Count = count });
        vertexCount += count * 4;
        return vertices.AsSpan(first, count * 4);
    }

    /// <summary>Draws triangles; indexes count from the first of these vertices.</summary>
    public static void Draw(in State state, Texture? texture, ReadOnlySpan<Vertex> corners, ReadOnlySpan<int> triangles)
    {
        if (triangles.Length == 0) return;
        var first = vertexCount;
        Reserve(corners.Length);
        corners.CopyTo(vertices.AsSpan(first));
        vertexCount += corners.Length;
        while (indexCount + triangles.Length > indexes.Length) Array.Resize(ref indexes, indexes.Length * 2);
        ref var last = ref Last();
        var joins = commandCount > 0 && last.Kind == Kind.Triangles && Joins(last, state, texture);
        var shift = (uint)(first - (joins ? last.BaseVertex : first));
        foreach (var index in triangles) indexes[indexCount++] = (uint)index + shift;
        if (joins) last.Count += triangles.Length;
        else
        {
            Add(new Command
            {
                Kind = Kind.Triangles,
                State = state,
                Texture = texture,
                First = indexCount - triangles.Length,
                Count = triangles.Length,
                BaseVertex = first,
            });
        }
    }

    /// <summary>Draws a kept mesh with a matrix of its own.</summary>
    public static void Draw(in State state, Texture? texture, Mesh mesh, in Matrix4x4 matrix)
    {
        if (mesh.Count == 0 || mesh.Array == 0) return;
        var before = matrixCount > 0 ? matrices[matrixCount - 1] : PixelMatrix();
        SetMatrix(matrix);
        Add(new Command { Kind = Kind.Mesh, State = state, Texture = texture, Mesh = mesh, Count = mesh.Count });
        SetMatrix(before);
    }

    static ref Command Last() => ref commands[Math.Max(0, commandCount - 1)];

    static bool Joins(in Command last, in State state, Texture? texture) =>
        last.State == state && last.Texture == texture && last.Matrix == matrixCount - 1 && last.Scissor == scissor;

    static void Reserve(int count)
    {
        while (vertexCount + count > vertices.Length) Array.Resize(ref vertices, vertices.Length * 2);
    }

    static void Add(Command command)
    {
        if (matrixCount == 0) ResetMatrix();
        command.Texture?.Ready();
        command.Matrix = matrixCount - 1;
        command.Scissor = scissor;
        if (commandCount == commands.Length) Array.Resize(ref commands, commandCount * 2);
        commands[commandCount++] = command;
    }

    /// <summary>Hands everything drawn so far to the card.</summary>
    public static void Flush()
    {
        if (gl == null) return;
        if (commandCount > 0)
        {
            if (!DropsDraws) RunCommands();
            Array.Clear(commands, 0, commandCount);
            var matrix = matrices[matrixCount - 1];
            matrices[0] = matrix;
            matrixCount = 1;
            commandCount = vertexCount = indexCount = 0;
        }
        DeleteForgotten();
    }

    static void RunCommands()
    {
        BindTarget();
        gl.BindVertexArray(streamArray);
        if (vertexCount > 0)
        {
            gl.BindBuffer(BufferTargetARB.ArrayBuffer, streamVertices);
            fixed (Vertex* data = vertices)
            {
                gl.BufferData(BufferTargetARB.ArrayBuffer, (nuint)(vertexCount * sizeof(Vertex)), data,
                    BufferUsageARB.StreamDraw);
            }
        }
        if (indexCount > 0)
        {
            gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, streamIndexes);
            fixed (uint* data = indexes)
                gl.BufferData(BufferTargetARB.ElementArrayBuffer, (nuint)(indexCount * 4), data, BufferUsageARB.StreamDraw);
        }
        var boundElements = indexCount > 0 ? streamIndexes : 0;
        for (var i = 0; i < commandCount; i++) Run(ref commands[i], ref boundElements);
    }

    static void Run(ref Command command, ref uint boundElements)
    {
        ApplyState(command.State);
        ApplyScissor(command.Scissor.On ? command.Scissor : ShownPart);
        UseProgram(command.State, command.Texture, command.Matrix);
        DrawCalls++;
        if (command.Kind == Kind.Mesh)
        {
            gl.BindVertexArray(command.Mesh!.Array);
            gl.DrawElements(PrimitiveType.Triangles, (uint)command.Count, DrawElementsType.UnsignedInt, null);
            gl.BindVertexArray(streamArray);
            return;
        }
        var quads = command.Kind == Kind.Quads;
        var elements = quads ? quadIndexes : streamIndexes;
        if (boundElements != elements)
        {
            boundElements = elements;
            gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, elements);
        }
        var baseVertex = quads ? command.First : command.BaseVertex;
        gl.DrawElementsBaseVertex(PrimitiveType.Triangles, (uint)(quads ? command.Count * 6 : command.Count),
            DrawElementsType.UnsignedInt, quads ? null : (void*)(command.First * 4), baseVertex);
    }

    /// <summary>Waits until the card has drawn everything: for measurements.</summary>
    public static void Finish()
    {
        Flush();
        gl.Finish();
    }

    static (uint Array, uint Vertices, uint Indexes) CreateArray()
    {
        var array = gl.GenVertexArray();
        gl.BindVertexArray(array);
        var buffer = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffer);
        var elements = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, elements);
        gl.EnableVertexAttribArray(0);
        gl.VertexAttribPointer(0, 3, VertexAttribPointerType.Float, false, (uint)sizeof(Vertex), (void*)0);
        gl.EnableVertexAttribArray(1);
        gl.VertexAttribPointer(1, 2, VertexAttribPointerType.Float, false, (uint)sizeof(Vertex), (void*)12);
        gl.EnableVertexAttribArray(2);
        gl.VertexAttribPointer(2, 4, VertexAttribPointerType.UnsignedByte, true, (uint)sizeof(Vertex), (void*)20);
        return (array, buffer, elements);
    }

    internal static void Upload(Mesh mesh, ReadOnlySpan<Vertex> corners, ReadOnlySpan<int> triangles)
    {
        Flush();
        if (mesh.Array == 0)
        {
            var (array, vertexBuffer, indexBuffer) = CreateArray();
            (mesh.Array, mesh.Vertices, mesh.Indexes) = (array, vertexBuffer, indexBuffer);
        }
        gl.BindVertexArray(mesh.Array);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, mesh.Vertices);
        fixed (Vertex* data = corners)
        {
            gl.BufferData(BufferTargetARB.ArrayBuffer, (nuint)(corners.Length * sizeof(Vertex)), data,
                BufferUsageARB.DynamicDraw);
        }
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, mesh.Indexes);
        fixed (int* data = triangles)
            gl.BufferData(BufferTargetARB.ElementArrayBuffer, (nuint)(triangles.Length * 4), data, BufferUsageARB.DynamicDraw);
    }
}
