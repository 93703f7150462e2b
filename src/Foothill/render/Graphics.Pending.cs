/*
 * Completes the drawing context with calls for shapes, text, clipping and render control whose
 * bodies are mostly empty, so that callers run through without output. Real results come from two
 * places: text widths are measured by font_, and mesh managers are looked up in meshManList_ by
 * index, with meshId_ as the current one. Setters here store nothing, and their getters return
 * fixed values.
 */
namespace moriv.vanta.ui;

[Pending("drawing")]
public partial class Graphics
{
    /// <summary>
    /// Either of setFigureClip_ and useFigureClip_ being true keeps DrawQuad off its short way and
    /// sends the picture through passes and materials. The figure clip methods below leave both as
    /// they are.
    /// </summary>
    internal bool isGuiGroupRect_, isClipRegionGL, setFigureClip_, useFigureClip_, fontScaleOffsetEnable_;
    /// <summary>
    /// Index into meshManList_ that GetMeshManager without an argument uses. It starts at 0, and
    /// SetCurrentMeshManager does not move it.
    /// </summary>
    internal int meshId_;
    /// <summary>
    /// The reference is fixed for the life of the context; GetFont fills another object from it
    /// instead of handing it out.
    /// </summary>
    internal readonly Font font_ = new();
    private readonly ObjectStack<Font> fontStack_ = new();
    /// <summary>
    /// Has to be assigned before either GetMeshManager is called. Slots may be null, and such a
    /// slot comes back as null.
    /// </summary>
    public MeshManager?[] meshManList_;

    public void SetFigureClipBegin(bool clear) { }
    public void SetFigureClipMode(bool clip) { }
    public void SetFigureClipEnd() { }
    public void ClearFigureClip() { }
    /// <summary>
    /// DrawPasses calls this ahead of its first pass, so clip state would have to be in force when
    /// it returns.
    /// </summary>
    internal void UpdateGLClip() { }

    /// <summary>
    /// The shape calls don't look at their arguments, so zero, negative or NaN sizes pass without
    /// an exception.
    /// </summary>
    public void FillRect(float x, float y, float width, float height) { }
    public void FillRectPoint(float left, float top, float right, float bottom) { }
    public void DrawRect(float x, float y, float width, float height) { }
    public void DrawRect2(float x, float y, float width, float height) { }
    public void DrawRectPoint(float left, float top, float right, float bottom) { }
    public void DrawLine(float x1, float y1, float x2, float y2, float lineWidth = 1) { }
    public void DrawArc(float x, float y, float width, float height, float startAngle, float arcAngle, float lineWidth) { }
    public void DrawArc2(float x, float y, float width, float height, float startAngle, float arcAngle) { }
    public void FillArc(float x, float y, float width, float height, float startAngle, float arcAngle) { }
    public void FillRoundRect(float x, float y, float width, float height, float r) { }
    public void FillTriangle(int x1, int y1, int x2, int y2, int x3, int y3) { }
    public void FillTriangle(float x1, float y1, float x2, float y2, float x3, float y3) { }
    /// <summary>
    /// Texture coordinates, colours and pivot may be null by signature; vertices and indices may
    /// not.
    /// </summary>
    public void DrawPolygons(Image? image, float[] verticies, float[]? texCoords, int[]? colors, int[] indicies, float[]? pivot) { }
    /// <summary>
    /// Virtual, so a derived context can clear in its own way.
    /// </summary>
    public virtual void ClearRect(float x, float y, float width, float height) { }

    public void DrawImage(Image? image, float x, float y) { }
    public void DrawImage(Image? image, float dx, float dy, int sx, int sy, int width, int height) { }
    public void DrawScaledImage(Image? image, float dx, float dy, float width, float height, int sx, int sy, int swidth, int sheight) { }
    public void DrawImageArc(Image? image, float x, float y, float startAngle, float arcAngle) { }
    public void DrawImageArc(Image? image, float x, float y, int sx, int sy, int width, int height, float startAngle, float arcAngle) { }
    public void DrawImageRepeat(Image? image, float x, float y, int sx, int sy, int width, int height) { }
    public void ImageCheckUse(Image? image) { }
    public void MaskBalloon(int x, int y, int width, int height) { }
    public static void SetImageExpand(float expand) { }
    public static bool CheckTransparentImageEnable() => true;

    /// <summary>
    /// Text and format may be null throughout the string overloads. Where both are given, the
    /// anchor comes before the colour.
    /// </summary>
    public void DrawString(string? str, float x, float y) { }
    public void DrawString(string? str, float x, float y, int anchor) { }
    public void DrawString(string? str, float x, float y, int anchor, int color) { }
    public void DrawString(TextFormat? lf, string? str, float x, float y) { }
    public void DrawString(TextFormat? lf, string? str, float x, float y, int anchor) { }
    public void DrawString(TextFormat? lf, string? str, float x, float y, int anchor, int color) { }
    /// <summary>
    /// An int argument lands here too, since it widens to long, so callers can pass a number
    /// without making a string first.
    /// </summary>
    public void DrawString(long v, float x, float y) { }
    public void DrawString(long v, float x, float y, int anchor) { }
    public void DrawString(TextFormat? lf, long v, float x, float y) { }
    public void DrawString(TextFormat? lf, long v, float x, float y, int anchor) { }
    public void DrawChars(char[] data, float x, float y, int off, int len) { }
    public void DrawString2(string? str, float x, float y) { }
    public void DrawString2(string? str, float x, float y, int anchor) { }
    public void DrawString2(string? str, float x, float y, int anchor, int color) { }
    public void DrawString2(TextFormat? lf, string? str, float x, float y) { }
    public void DrawString2(TextFormat? lf, string? str, float x, float y, int anchor) { }
    public void DrawString2(TextFormat? lf, string? str, float x, float y, int anchor, int color) { }
    public void DrawText(TextFormat? lf, string? str, float x, float y, float width, int anchor = 0) { }
    public void DrawText(string? str, float x, float y, float width, int anchor) { }
    /// <summary>
    /// Colour comes before anchor in the bold calls, the reverse of DrawString. Both are int, so
    /// arguments in the wrong order still compile: for DrawString the last two are (anchor, color),
    /// here (color, anchor).
    /// </summary>
    public void DrawTextBold(TextFormat? lf, string? str, float x, float y, float width, int color, int anchor = 0) { }
    public void DrawTextBold(string? str, float x, float y, float width, int color, int anchor) { }
    public void DrawStringBold(string? str, float x, float y, int color) { }
    public void DrawStringBold(string? str, float x, float y, int color, int anchor) { }
    public void DrawStringBold(TextFormat? lf, string? str, float x, float y, int color) { }
    public void DrawStringBold(TextFormat? lf, string? str, float x, float y, int color, int anchor) { }
    public void DrawStringBold2(string? str, float x, float y, int color) { }
    public void DrawStringBold2(string? str, float x, float y, int color, int anchor) { }
    public void DrawStringBold2(TextFormat? lf, string? str, float x, float y, int color) { }
    public void DrawStringBold2(TextFormat? lf, string? str, float x, float y, int color, int anchor) { }
    /// <summary>
    /// The four width calls hand over to font_. SetFont, PushFont and PopFont don't touch it, so
    /// they have no influence on the measured width.
    /// </summary>
    public int StringWidth(string? text) => font_.StringWidth(text);
    public int StringWidth(TextFormat? lf, string? text) => font_.StringWidth(lf, text);
    public float StringWidthF(string? text) => font_.StringWidthF(text);
    public float StringWidthF(TextFormat? lf, string? text) => font_.StringWidthF(lf, text);

    /// <summary>
    /// With an argument, that same object is filled and returned, which spares an allocation in
    /// repeated calls; with null a new Font is made. Either way the caller may change the result
    /// without going through font_.
    /// </summary>
    public Font GetFont(Font? copy = null) { copy ??= new Font(); copy.Copy(font_); return copy; }
    public void SetFont(Font f) { }
    public void PushFont() { }
    public void PushFont(Font f) { }
    public void PushFont(int fontSize) { }
    public void PopFont() { }
    /// <summary>
    /// No stack stands behind the auto text layout calls: pushes are dropped, and pop and peek
    /// answer false even when nothing was pushed.
    /// </summary>
    public static void SetAutoTextLayout(bool enable) { }
    public static bool IsAutoTextLayout() => false;
    public static void PushAutoTextLayout(bool enable) { }
    public static bool PopAutoTextLayout() => false;
    public static bool PeekAutoTextLayout() => false;
    private static void ClearAutoTextLayout() { }
    public static void SetOutlineWidth(float width) { }
    /// <summary>
    /// Stays 1 whatever SetOutlineWidth was given; likewise quality and line space stay 0.
    /// </summary>
    public static float GetOutlineWidth() => 1;
    public static void SetOutlineQuality(int quality) { }
    public static int GetOutlineQuality() => 0;
    public static void SetLineSpace(int lineSpace) { }
    public static int GetLineSpace() => 0;
    public static void SetPictoColorEnabled(bool b) { }

    public void BeginGLRender(bool clipEnable) { }
    public void EndGLRender(bool force) { }
    public void FlushGLRender(bool meshOnly) { }
    public void GLClear(bool clearDepth, bool clearColor, bool clearStencil, int color) { }
    public void SetGLMatrix(System.Numerics.Matrix4x4 matrix) { }
    /// <summary>
    /// Returns null for an empty slot and throws when meshId_ lies outside the array. The batched
    /// branch of DrawPasses relies on a manager being there.
    /// </summary>
    public MeshManager? GetMeshManager() => meshManList_[meshId_];
    /// <summary>
    /// Looks at the given slot without making it current, so meshId_ is unchanged afterwards.
    /// </summary>
    public MeshManager? GetMeshManager(int id) => meshManList_[id];
    public void SetCurrentMeshManager(int id) { }
    public void BeginMeshRecord() { }
    /// <summary>
    /// Null stands for no record; MeshRecord.Combine takes it and returns the other record.
    /// </summary>
    public MeshRecord? EndMeshRecord() => null;
    /// <summary>
    /// DrawQuad calls this on its short way, just before it works out the corners; the long way
    /// calls UpdateGLClip instead.
    /// </summary>
    public void UpdateGUIGroup() { }
    public static void InitGUIGroup() { }
    public static void EndGUIGroup() { }
}
