/*
 * Turns draw calls into OpenGL work in two phases. Quads and Draw append vertices, indexes and
 * matrices to growing arrays, and either lengthen the last command or Add a new one; Flush uploads
 * those arrays, runs the commands in order and empties the queue. A command does not record its
 * target, so SetTarget, SetWindow, Clear and the mesh Upload flush before they change anything.
 * Open has to succeed and SetWindow has to supply a target before drawing starts; Close drops
 * whatever is still queued.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Draws triangles. Draws are collected and handed to the card together; neighbours of equal state, texture, matrix and
/// clip are joined, so callers never think about batches. Main thread only.</summary>
public static unsafe partial class Gpu
{
    /// <summary>A quad's two triangles use these corners, in the order in which callers write them.</summary>
    private static readonly uint[] QuadCorners = [0, 1, 2, 0, 2, 3];

    /// <summary>
    /// QuadsAtOnce is both the length of the fixed index buffer, in quads, and the limit of one
    /// quad command: 16384 quads use 98304 indexes and 65536 vertices. Raising the limit of a
    /// command without the buffer would make the card read past its end.
    /// </summary>
    private const int FirstVertices = 1 << 14, QuadsAtOnce = 1 << 14;

    /// <summary>
    /// Null while no window is open; Flush and Close test this and then do nothing.
    /// </summary>
    private static GL gl_ = null!;
    private static readonly List<uint> ForgottenTextures = [], ForgottenBuffers = [], ForgottenArrays = [],
        ForgottenFramebuffers = [];

    private static Vertex[] vertices_ = new Vertex[FirstVertices];
    private static uint[] indexes_ = new uint[FirstVertices];
    private static int vertexCount_, indexCount_;
    private static Command[] commands_ = new Command[256];
    private static int commandCount_;
    /// <summary>
    /// Matrices of the queued draws; a command holds an index into this list, and the last entry is
    /// the current matrix.
    /// </summary>
    private static Matrix4x4[] matrices_ = new Matrix4x4[16];
    private static int matrixCount_;
    private static uint streamArray_, streamVertices_, streamIndexes_, quadIndexes_;
    private static Target? target_;
    private static Target? window_;
    /// <summary>
    /// False when the card has yet to be told of target_; BindTarget does so just before something
    /// is drawn or cleared.
    /// </summary>
    private static bool targetBound_;
    private static Scissor scissor_;

    private enum Kind : byte { Quads, Triangles, Mesh }

    private readonly record struct Scissor(bool On, int X, int Y, int Width, int Height);

    /// <summary>
    /// First and Count depend on Kind. Quads: first vertex and number of quads. Triangles: first
    /// place in indexes_ and number of indexes, which count from BaseVertex. Mesh: only Count, in
    /// indexes.
    /// </summary>
    private struct Command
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
    public static Target CurrentTarget => target_!;

    internal static string Open(Func<string, nint> address)
    {
        gl_ = GL.GetApi(name => address(name));
        string version = gl_.GetStringS(StringName.Version) ?? "unknown";
        gl_.GetInteger(GetPName.MajorVersion, out int major);
        gl_.GetInteger(GetPName.MinorVersion, out int minor);
        // Compares as one number: 3.2 gives 32 and is refused, 4.1 gives 41 and passes. On refusal
        // gl_ goes back to null, so that a later Flush or Close does nothing.
        if (major * 10 + minor < 33)
        {
            gl_ = null!;
            throw new HostException($"OpenGL 3.3 is needed, but the display offers {version}.");
        }

        Windows++;
        gl_.Disable(EnableCap.CullFace);
        gl_.Disable(EnableCap.Dither);
        // Rows are packed without padding. With OpenGL's default alignment of 4, a
        // one-byte-a-pixel picture 5 wide would be read as 8 bytes a row and come out skewed.
        gl_.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        gl_.PixelStore(PixelStoreParameter.PackAlignment, 1);
        (streamArray_, streamVertices_, streamIndexes_) = CreateArray();

        // Every quad has the same index pattern, so it is built once: entry 8 belongs to quad 1
        // and is 4 + QuadCorners[2] = 6. Quad draws then need no indexes of their own, only a base
        // vertex.
        uint[] quads = new uint[QuadsAtOnce * 6];
        for (int i = 0; i < quads.Length; i++)
            quads[i] = (uint)(i / 6 * 4) + QuadCorners[i % 6];
        quadIndexes_ = gl_.GenBuffer();
        // The element buffer binding is part of the vertex array that is bound, here the stream
        // array that CreateArray left bound.
        gl_.BindBuffer(BufferTargetARB.ElementArrayBuffer, quadIndexes_);
        fixed (uint* data = quads)
            gl_.BufferData(BufferTargetARB.ElementArrayBuffer, (nuint)(quads.Length * 4), data, BufferUsageARB.StaticDraw);
        return version;
    }

    internal static void Close()
    {
        if (gl_ is null)
            return;
        // Queued draws are dropped without being run. With no matrix left, the next draw starts
        // from the pixel matrix; the arrays keep the size they have grown to.
        commandCount_ = vertexCount_ = indexCount_ = matrixCount_ = 0;
        ForgetStates();
        TextFace.ForgetGlyphs();
        ForgetNames();
        window_ = target_ = null;
        scissor_ = default;
        group_ = null;
        gl_.Dispose();
        gl_ = null!;
    }

    /// <summary>The window's picture, as large as the window; a new one after each change of size.</summary>
    internal static void SetWindow(int width, int height)
    {
        if (window_ is not null && window_.Width == width && window_.Height == height)
            return;
        // Draws still queued belong to the old picture and must land there before it is copied
        // into the new one.
        Flush();
        Target? old = window_;
        window_ = new Target(width, height);
        if (old is not null)
            Blit(old, window_);
        // Moves on before the old picture is disposed, and gives the first call a target, which
        // ResetMatrix below needs for its size.
        if (target_ is null || target_ == old)
            target_ = window_;
        old?.Dispose();
        SetTarget(null);
        ResetMatrix();
    }

    internal static Target Window => window_!;

    internal static bool HasWindow => window_ is not null;

    /// <summary>Draws go into this picture from now on; null is the window. The viewport covers the whole of it.</summary>
    public static void SetTarget(Target? next)
    {
        next ??= window_;
        if (next == target_)
            return;
        Flush();
        target_ = next;
        scissor_ = default;
        targetBound_ = false;
    }

    private static void BindTarget()
    {
        if (targetBound_)
            return;
        targetBound_ = true;
        gl_.BindFramebuffer(FramebufferTarget.Framebuffer, target_!.Framebuffer);
        gl_.Viewport(0, 0, (uint)target_.Width, (uint)target_.Height);
    }

    /// <summary>
    /// For a target of 800 by 600, (0, 0) becomes (-1, -1) and (400, 300) becomes (0, 0).
    /// </summary>
    private static Matrix4x4 PixelMatrix() => Matrix4x4.CreateOrthographicOffCenter(0, target_!.Width, 0, target_.Height, -1, 1);

    /// <summary>The matrix of the following draws (row vectors).</summary>
    public static void SetMatrix(in Matrix4x4 matrix)
    {
        if (matrixCount_ > 0 && Same(matrices_[matrixCount_ - 1], matrix))
            return;
        if (matrixCount_ == matrices_.Length)
            Array.Resize(ref matrices_, matrixCount_ * 2);
        matrices_[matrixCount_++] = matrix;
    }

    /// <summary>Back to pixels of the current target, counted from the bottom left, y upwards.</summary>
    public static void ResetMatrix() => SetMatrix(PixelMatrix());

    /// <summary>
    /// Compares bits, not numbers: 0 and -0 differ, which costs no more than a missed join, while a
    /// matrix with NaN equals itself.
    /// </summary>
    private static bool Same(in Matrix4x4 a, in Matrix4x4 b) =>
        MemoryMarshal.AsBytes(new ReadOnlySpan<Matrix4x4>(in a))
            .SequenceEqual(MemoryMarshal.AsBytes(new ReadOnlySpan<Matrix4x4>(in b)));

    /// <summary>Ends the cut by <see cref="Group"/>.</summary>
    public static void ClearScissor() => scissor_ = default;

    /// <summary>
    /// Shown counts from the top, the scissor from the bottom: 400 shown rows of 600 give Y = 200.
    /// Null gives a scissor that is off.
    /// </summary>
    private static Scissor ShownPart =>
        target_!.Shown is var (width, height) ? new Scissor(true, 0, target_.Height - height, width, height) : default;

    /// <summary>Clears the target, whatever the scissor says. Colour as 0xAARRGGBB, or none.</summary>
    public static void Clear(int? argb, bool depth = false, bool stencil = false)
    {
        Flush();
        if (DropsDraws)
            return;
        BindTarget();
        ApplyScissor(ShownPart);
        ClearBufferMask mask = 0;
        if (argb is { } colour)
        {
            // A clear obeys the write masks, so the mask a draw has left must be opened first.
            // This bypasses ApplyState, hence appliedValid_ is reset too.
            gl_.ColorMask(true, true, true, true);
            appliedValid_ = false;
            // 0x80FF0000 gives red 1, green and blue 0, alpha 128 / 255. Masking with 255 also
            // removes the sign bits that the shift of a negative number brings in.
            gl_.ClearColor(
                (colour >> 16 & 255) / 255f, (colour >> 8 & 255) / 255f, (colour & 255) / 255f, (colour >> 24 & 255) / 255f);
            mask |= ClearBufferMask.ColorBufferBit;
        }

        if (depth)
        {
            gl_.DepthMask(true);
            appliedValid_ = false;
            mask |= ClearBufferMask.DepthBufferBit;
        }

        if (stencil)
            mask |= ClearBufferMask.StencilBufferBit;
        if (mask != 0)
            gl_.Clear(mask);
    }

    /// <summary>Room for quads, four corners each in ring order, to be written before the next call. The quickest way to draw.
    /// </summary>
    public static Span<Vertex> Quads(in State state, Texture? texture, int count)
    {
        if (count > QuadsAtOnce)
            throw new ArgumentOutOfRangeException(nameof(count));
        // Taken before vertexCount_ grows. Joined quads lie directly behind those of the last
        // command, because whatever adds vertices also adds or lengthens a command.
        int first = vertexCount_;
        Reserve(count * 4);
        ref Command last = ref Last();
        if (commandCount_ > 0 && last.Kind == Kind.Quads && Joins(last, state, texture) && last.Count + count <= QuadsAtOnce)
            last.Count += count;
        else
            Add(new Command { Kind = Kind.Quads, State = state, Texture = texture, First = first, Count = count });
        vertexCount_ += count * 4;
        // The span points into vertices_ itself. A later Reserve may replace that array, and
        // writes to the old span would then be lost.
        return vertices_.AsSpan(first, count * 4);
    }

    /// <summary>Draws triangles; indexes count from the first of these vertices.</summary>
    public static void Draw(in State state, Texture? texture, ReadOnlySpan<Vertex> corners, ReadOnlySpan<int> triangles)
    {
        if (triangles.Length == 0)
            return;
        int first = vertexCount_;
        Reserve(corners.Length);
        corners.CopyTo(vertices_.AsSpan(first));
        vertexCount_ += corners.Length;
        while (indexCount_ + triangles.Length > indexes_.Length)
            Array.Resize(ref indexes_, indexes_.Length * 2);
        ref Command last = ref Last();
        bool joins = commandCount_ > 0 && last.Kind == Kind.Triangles && Joins(last, state, texture);
        // Joined indexes must count from the BaseVertex of the command they join. If that is 100
        // and these corners start at 104, index 2 is stored as 6 and drawn as vertex 106; a new
        // command has shift 0.
        uint shift = (uint)(first - (joins ? last.BaseVertex : first));
        foreach (int index in triangles)
            indexes_[indexCount_++] = (uint)index + shift;
        if (joins)
        {
            last.Count += triangles.Length;
        }
        else
        {
            Add(new Command
            {
                Kind = Kind.Triangles,
                State = state,
                Texture = texture,
                First = indexCount_ - triangles.Length,
                Count = triangles.Length,
                BaseVertex = first,
            });
        }
    }

    /// <summary>Draws a kept mesh with a matrix of its own.</summary>
    public static void Draw(in State state, Texture? texture, Mesh mesh, in Matrix4x4 matrix)
    {
        if (mesh.Count == 0 || mesh.Array == 0)
            return;
        // The mesh's matrix is put in only for this command, then the former one becomes current
        // again for the draws that follow.
        Matrix4x4 before = matrixCount_ > 0 ? matrices_[matrixCount_ - 1] : PixelMatrix();
        SetMatrix(matrix);
        Add(new Command { Kind = Kind.Mesh, State = state, Texture = texture, Mesh = mesh, Count = mesh.Count });
        SetMatrix(before);
    }

    /// <summary>
    /// With an empty queue this is slot 0, which holds no valid command, so callers check
    /// commandCount_ first. The reference must not be used after Add, which may replace the array.
    /// </summary>
    private static ref Command Last() => ref commands_[Math.Max(0, commandCount_ - 1)];

    /// <summary>
    /// Only the newest command is ever compared, so joining cannot change the order of drawing. The
    /// matrix is compared by index, which SetMatrix keeps the same for equal neighbours.
    /// </summary>
    private static bool Joins(in Command last, in State state, Texture? texture) =>
        last.State == state && last.Texture == texture && last.Matrix == matrixCount_ - 1 && last.Scissor == scissor_;

    private static void Reserve(int count)
    {
        while (vertexCount_ + count > vertices_.Length)
            Array.Resize(ref vertices_, vertices_.Length * 2);
    }

    /// <summary>
    /// Fills in the matrix and clip that hold now, so later changes do not touch queued draws.
    /// Ready comes before the command is stored and throws for a disposed texture.
    /// </summary>
    private static void Add(Command command)
    {
        if (matrixCount_ == 0)
            ResetMatrix();
        command.Texture?.Ready();
        command.Matrix = matrixCount_ - 1;
        command.Scissor = scissor_;
        if (commandCount_ == commands_.Length)
            Array.Resize(ref commands_, commandCount_ * 2);
        commands_[commandCount_++] = command;
    }

    /// <summary>Hands everything drawn so far to the card.</summary>
    public static void Flush()
    {
        if (gl_ is null)
            return;
        if (commandCount_ > 0)
        {
            if (!DropsDraws)
                RunCommands();
            // Lets go of the textures and meshes that the commands refer to.
            Array.Clear(commands_, 0, commandCount_);
            // The current matrix outlives the flush as entry 0. It exists because Add puts one in
            // before the first command.
            Matrix4x4 matrix = matrices_[matrixCount_ - 1];
            matrices_[0] = matrix;
            matrixCount_ = 1;
            commandCount_ = vertexCount_ = indexCount_ = 0;
        }

        // Comes after the commands have run, since they may still use what is to be deleted; it
        // also happens when nothing was queued.
        DeleteForgotten();
    }

    private static void RunCommands()
    {
        BindTarget();
        gl_.BindVertexArray(streamArray_);
        if (vertexCount_ > 0)
        {
            gl_.BindBuffer(BufferTargetARB.ArrayBuffer, streamVertices_);
            // Only the used part of the array goes to the card, once for all commands.
            fixed (Vertex* data = vertices_)
            {
                gl_.BufferData(BufferTargetARB.ArrayBuffer, (nuint)(vertexCount_ * sizeof(Vertex)), data,
                    BufferUsageARB.StreamDraw);
            }
        }

        if (indexCount_ > 0)
        {
            gl_.BindBuffer(BufferTargetARB.ElementArrayBuffer, streamIndexes_);
            fixed (uint* data = indexes_)
                gl_.BufferData(BufferTargetARB.ElementArrayBuffer, (nuint)(indexCount_ * 4), data, BufferUsageARB.StreamDraw);
        }

        // Tracks the element buffer of the stream array. If no indexes were uploaded, that may be
        // either buffer from an earlier flush, so 0 makes the first command that needs one bind
        // it.
        uint boundElements = indexCount_ > 0 ? streamIndexes_ : 0;
        for (int i = 0; i < commandCount_; i++)
            Run(ref commands_[i], ref boundElements);
    }

    private static void Run(ref Command command, ref uint boundElements)
    {
        ApplyState(command.State);
        // The clip of a command replaces the shown part and is not cut by it here.
        ApplyScissor(command.Scissor.On ? command.Scissor : ShownPart);
        UseProgram(command.State, command.Texture, command.Matrix);
        // Counts commands, not calls to Quads or Draw: joined draws count once, dropped ones not
        // at all.
        DrawCalls++;
        if (command.Kind == Kind.Mesh)
        {
            gl_.BindVertexArray(command.Mesh!.Array);
            gl_.DrawElements(PrimitiveType.Triangles, (uint)command.Count, DrawElementsType.UnsignedInt, null);
            // Going back to the stream array brings back its own element buffer, so boundElements
            // still holds true.
            gl_.BindVertexArray(streamArray_);
            return;
        }

        bool quads = command.Kind == Kind.Quads;
        uint elements = quads ? quadIndexes_ : streamIndexes_;
        if (boundElements != elements)
        {
            boundElements = elements;
            gl_.BindBuffer(BufferTargetARB.ElementArrayBuffer, elements);
        }

        // For quads, the fixed indexes always start at 0 and the base vertex picks the place:
        // First = 40 makes index 6 vertex 46. For triangles, First is turned into a byte offset,
        // four bytes an index.
        int baseVertex = quads ? command.First : command.BaseVertex;
        gl_.DrawElementsBaseVertex(PrimitiveType.Triangles, (uint)(quads ? command.Count * 6 : command.Count),
            DrawElementsType.UnsignedInt, quads ? null : (void*)(command.First * 4), baseVertex);
    }

    /// <summary>Waits until the card has drawn everything: for measurements.</summary>
    public static void Finish()
    {
        Flush();
        // Flush only issues the calls; the card may still be working on them when it returns.
        gl_.Finish();
    }

    /// <summary>
    /// Leaves the new array bound. The attributes remember the vertex buffer bound here, so later
    /// uploads into that buffer need no new pointers.
    /// </summary>
    private static (uint Array, uint Vertices, uint Indexes) CreateArray()
    {
        uint array = gl_.GenVertexArray();
        gl_.BindVertexArray(array);
        uint buffer = gl_.GenBuffer();
        gl_.BindBuffer(BufferTargetARB.ArrayBuffer, buffer);
        uint elements = gl_.GenBuffer();
        gl_.BindBuffer(BufferTargetARB.ElementArrayBuffer, elements);
        gl_.EnableVertexAttribArray(0);
        // These offsets must match the layout of Vertex: three floats at 0, two floats at 12, four
        // bytes at 20. The bytes are normalised, so 255 reaches the shader as 1.
        gl_.VertexAttribPointer(0, 3, VertexAttribPointerType.Float, false, (uint)sizeof(Vertex), (void*)0);
        gl_.EnableVertexAttribArray(1);
        gl_.VertexAttribPointer(1, 2, VertexAttribPointerType.Float, false, (uint)sizeof(Vertex), (void*)12);
        gl_.EnableVertexAttribArray(2);
        gl_.VertexAttribPointer(2, 4, VertexAttribPointerType.UnsignedByte, true, (uint)sizeof(Vertex), (void*)20);
        return (array, buffer, elements);
    }

    internal static void Upload(Mesh mesh, ReadOnlySpan<Vertex> corners, ReadOnlySpan<int> triangles)
    {
        // Queued draws of this mesh must still show its old content.
        Flush();
        if (mesh.Array == 0)
            (mesh.Array, mesh.Vertices, mesh.Indexes) = CreateArray();
        // The array has to be bound before the element buffer, or the binding would be recorded in
        // whichever array was bound before.
        gl_.BindVertexArray(mesh.Array);
        gl_.BindBuffer(BufferTargetARB.ArrayBuffer, mesh.Vertices);
        fixed (Vertex* data = corners)
        {
            gl_.BufferData(BufferTargetARB.ArrayBuffer, (nuint)(corners.Length * sizeof(Vertex)), data,
                BufferUsageARB.DynamicDraw);
        }

        gl_.BindBuffer(BufferTargetARB.ElementArrayBuffer, mesh.Indexes);
        fixed (int* data = triangles)
            gl_.BufferData(BufferTargetARB.ElementArrayBuffer, (nuint)(triangles.Length * 4), data, BufferUsageARB.DynamicDraw);
    }
}
