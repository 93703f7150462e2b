using System.Numerics;

namespace moriv.vanta.ui;

/// <summary>From drawing coordinates to the target. The world matrix maps a point p to (p + origin) x scale + corner of the
/// render rectangle. Local matrices, pushed to turn, scale or move what is drawn, act about each primitive's own position, or
/// about one common point between <see cref="BeginLocalCoordination()"/> and <see cref="EndLocalCoordination"/>.
/// <para>Three spaces lie behind it: target pixels (y down; clips live there), GUI space (the same from the clip's top left;
/// labels) and GL space (y up from the target's foot; vertices).</para></summary>
public partial class Graphics
{
    private readonly int[] renderRect_ = new int[4];
    private readonly int[] renderRectOrigin_ = new int[4];
    private readonly float[] getRenderRect_tmp = new float[4];

    private readonly Matrix worldMatrix_ = new();

    /// <summary>Local levels concatenated with the world matrix.</summary>
    private readonly Matrix screenMatrix_ = new();
    private readonly Matrix backupMatrix_ = new();

    /// <summary>World matrices saved by the bracket around each primitive.</summary>
    private readonly ObjectStack<Matrix> backupWorldMatrix_ = new();

    /// <summary>Each local level's own matrix and the concatenation of the levels outside it; levels above the index wait for
    /// reuse.</summary>
    private readonly List<(Matrix Own, Matrix Outer)> localMatrixStack_ = [];
    internal int localMatrixIndex_ = -1;
    private readonly Matrix localCoordinateMatrix_ = new();

    /// <summary>Depth of the local coordinations.</summary>
    public int localCoordinateCount_;

    private readonly Stack<(int X, int Y)> originStack_ = new();
    private int originX_, originY_;

    /// <summary>Scale in percent. Who sets it directly calls <see cref="UpdateWorldMatrix"/> afterwards.</summary>
    public float scale_ = 100;

    public void Scale(float scaleRatio)
    {
        scale_ = scaleRatio;
        UpdateWorldMatrix();
    }

    public float GetScale() => scale_;

    /// <summary>Limits drawing to a rectangle, given before scaling, whose corner becomes (0, 0).</summary>
    public void SetRenderRect(int x, int y, int w, int h)
    {
        SetBox(renderRectOrigin_, x, y, w, h);
        for (int i = 0; i < 4; i++)
            renderRect_[i] = (int)(renderRectOrigin_[i] * scale_ / 100 + 0.01f);
        SetOrigin(0, 0);
        ClearClip();
    }

    /// <summary>Back to the whole target. No pixel changes.</summary>
    public void ClearRenderRect()
    {
        SetBox(renderRect_, 0, 0, width_, height_);
        SetOrigin(0, 0);
        ClearClip();
    }

    /// <summary>The current clip: the render rectangle unless a clip was set since.</summary>
    public float[] GetRenderRect()
    {
        clipRect_.AsSpan().CopyTo(getRenderRect_tmp);
        return getRenderRect_tmp;
    }

    public void SetOrigin(int x, int y)
    {
        originX_ = x;
        originY_ = y;
        UpdateWorldMatrix();
    }

    public int GetOriginX() => originX_;

    public int GetOriginY() => originY_;

    public void PushOrigin() => originStack_.Push((originX_, originY_));

    /// <summary>Pushes the origin and sets a new one, or moves on from the old one with <paramref name="concat"/>.</summary>
    public void PushOrigin(int x, int y, bool concat)
    {
        PushOrigin();
        SetOrigin(concat ? originX_ + x : x, concat ? originY_ + y : y);
    }

    public void PopOrigin()
    {
        if (originStack_.TryPop(out (int X, int Y) origin))
            SetOrigin(origin.X, origin.Y);
    }

    /// <summary>Darkens the target and centres a w x h render rectangle in it. The colour stays black afterwards.</summary>
    public void Screen(int w, int h)
    {
        const int WithoutPicture = 1024;
        int width = render_?.GetWidth() ?? WithoutPicture, height = render_?.GetHeight() ?? WithoutPicture;
        backupMatrix_.Set(worldMatrix_);
        worldMatrix_.Reset();
        SetRenderMode(OP_ADD, 128, 127);
        SetColor(BLACK);
        FillRect(0, 0, width, height);
        SetRenderMode();
        worldMatrix_.Set(backupMatrix_);
        SetMatrix(backupMatrix_);
        SetRenderRect((width - w) / 2, (height - h) / 2, w, h);
    }

    /// <summary>Opens a local level inside the ones already open; null stands for the identity.</summary>
    public void PushMatrix(Matrix? matrix)
    {
        localMatrixIndex_++;
        if (localMatrixIndex_ == localMatrixStack_.Count)
            localMatrixStack_.Add((new Matrix(), new Matrix()));
        Matrix outer = localMatrixStack_[localMatrixIndex_].Outer;
        if (localMatrixIndex_ == 0)
            outer.Reset();
        else
            outer.SetConcat(localMatrixStack_[localMatrixIndex_ - 1].Own, localMatrixStack_[localMatrixIndex_ - 1].Outer);
        SetMatrix(matrix);
    }

    public void PopMatrix()
    {
        localMatrixIndex_--;
        if (localMatrixIndex_ < -1)
        {
            localMatrixIndex_ = -1;
            if (Config.PRINT)
                Log.Info("PopMatrix の呼び出し回数が PushMatrix を超えています");
        }

        UpdateScreenMatrix();
    }

    /// <summary>Replaces the innermost level's own matrix, or the world matrix when no level is open.</summary>
    public void SetMatrix(Matrix? m)
    {
        Matrix target = OwnMatrix();
        if (m is null)
            target.Reset();
        else
            target.Set(m);
        UpdateScreenMatrix();
    }

    /// <summary>A copy of what <see cref="SetMatrix"/> would replace.</summary>
    public Matrix GetMatrix(Matrix? dst = null) => (dst ?? new Matrix()).Set(OwnMatrix());

    public void ClearLocalMatrix()
    {
        localMatrixIndex_ = -1;
        UpdateScreenMatrix();
    }

    public bool CheckLocalMatrix() => localMatrixIndex_ >= 0 || localCoordinateCount_ > 0;

    /// <summary>All local levels in one; the identity when there is none.</summary>
    public Matrix GetLocalMatrix(Matrix? dst = null)
    {
        dst ??= new Matrix();
        if (localMatrixIndex_ < 0)
            return dst.Reset();
        (Matrix own, Matrix outer) = localMatrixStack_[localMatrixIndex_];
        return dst.SetConcat(own, outer);
    }

    public Matrix GetScreenMatrix(Matrix? dst = null) => (dst ?? new Matrix()).Set(screenMatrix_);

    public void BeginLocalCoordination()
    {
        int x = 0, y = 0;
        BeginLocalCoordination(ref x, ref y);
    }

    /// <summary>As the form below; brings the stencil clip up to date first.</summary>
    public void BeginLocalCoordination(ref int x, ref int y)
    {
        if (!CheckLocalMatrix())
            return;
        UpdateGLClip();
        float fx = x, fy = y;
        BeginLocalCoordination(ref fx, ref fy);
        x = 0;
        y = 0;
    }

    /// <summary>Makes (x, y) the point about which the local matrices act and from which positions count, and sets x and y to
    /// 0. Does nothing while neither a level nor a coordination is open: then there is nothing to act.</summary>
    public void BeginLocalCoordination(ref float x, ref float y)
    {
        if (!CheckLocalMatrix())
            return;
        localCoordinateCount_++;
        if (localCoordinateCount_ == 1)
            localCoordinateMatrix_.SetTranslate(x, y);
        else
            PushMatrix(Matrix.TranslateTemporary(x, y));
        x = 0;
        y = 0;
    }

    public void EndLocalCoordination()
    {
        if (localCoordinateCount_ > 1)
            PopMatrix();
        localCoordinateCount_ = Math.Max(0, localCoordinateCount_ - 1);
    }

    public void UpdateWorldMatrix()
    {
        worldMatrix_.Reset()
            .PreTranslate(renderRect_[0], renderRect_[1])
            .PreScale(scale_ / 100, scale_ / 100)
            .PreTranslate(originX_, originY_);
        UpdateScreenMatrix();
    }

    internal void UpdateScreenMatrix()
    {
        if (localMatrixIndex_ < 0)
        {
            screenMatrix_.Set(worldMatrix_);
            return;
        }

        (Matrix own, Matrix outer) = localMatrixStack_[localMatrixIndex_];
        screenMatrix_.SetConcat(own, outer).PostConcat(worldMatrix_);
    }

    /// <summary>Opens the bracket around a primitive at (x, y). With local matrices in force the position moves into the world
    /// matrix, so that they act about it, x and y become 0 and the answer is true.</summary>
    internal bool BeginRenderMatrix(ref float x, ref float y)
    {
        if (!CheckLocalMatrix())
            return false;
        backupWorldMatrix_.Push().Set(worldMatrix_);
        if (localCoordinateCount_ > 0)
        {
            worldMatrix_.PreConcat(localCoordinateMatrix_);
            PushMatrix(Matrix.TranslateTemporary(x, y));
        }
        else
        {
            worldMatrix_.PreTranslate(x, y);
            UpdateScreenMatrix();
        }

        x = 0;
        y = 0;
        return true;
    }

    internal void EndRenderMatrix()
    {
        if (backupWorldMatrix_.Pop() is not { } world)
            return;
        worldMatrix_.Set(world);
        if (localCoordinateCount_ > 0)
            PopMatrix();
        else
            UpdateScreenMatrix();
    }

    /// <summary>The point in target pixels.</summary>
    private void GetTransPoint(ref float x, ref float y) => screenMatrix_.MapPoints(ref x, ref y);

    /// <summary>The point in GUI space.</summary>
    private void GetTransPointGUI(ref float x, ref float y)
    {
        GetTransPoint(ref x, ref y);
        x -= clipRegion_.left;
        y -= clipRegion_.top;
    }

    /// <summary>The point in GL space, at depth 0.</summary>
    internal Vector3 GetTransPointGL(float x, float y) => GetTransPointGL(x, y, GLHeight());

    /// <summary>The rectangle spanned by the two mapped corners, in target pixels. Under a rotation that is no bounding box.
    /// </summary>
    public RectangleF GetTransRect(RectangleF rect, RectangleF? output = null)
    {
        float left = rect.left, top = rect.top, right = rect.right, bottom = rect.bottom;
        screenMatrix_.MapPoints(ref left, ref top);
        screenMatrix_.MapPoints(ref right, ref bottom);
        output ??= new RectangleF();
        output.Set(left, top, right, bottom);
        return output;
    }

    public RectangleF GetTransRect(float x, float y, float width, float height, RectangleF? dst = null)
    {
        dst ??= new RectangleF();
        dst.Set(x, y, x + width, y + height);
        return GetTransRect(dst, dst);
    }

    /// <summary>As <see cref="GetTransRect(RectangleF, RectangleF)"/>, in GUI space.</summary>
    public RectangleF GetTransRectGUI(RectangleF rect, RectangleF? output = null)
    {
        output = GetTransRect(rect, output);
        output.Set(output.left - clipRegion_.left, output.top - clipRegion_.top,
            output.right - clipRegion_.left, output.bottom - clipRegion_.top);
        return output;
    }

    public RectangleF GetTransRectGUI(float x, float y, float width, float height, RectangleF? dst = null)
    {
        dst ??= new RectangleF();
        dst.Set(x, y, x + width, y + height);
        return GetTransRectGUI(dst, dst);
    }

    /// <summary>The four corners in GL space, clockwise from the top left. Without <paramref name="transform"/> the rectangle
    /// lies in target pixels already and is only turned over.</summary>
    internal void GetTransRectGL(float x, float y, float width, float height, Span<Vector3> output, bool transform = true)
    {
        float foot = GLHeight();
        if (transform)
        {
            output[0] = GetTransPointGL(x, y, foot);
            output[1] = GetTransPointGL(x + width, y, foot);
            output[2] = GetTransPointGL(x + width, y + height, foot);
            output[3] = GetTransPointGL(x, y + height, foot);
            return;
        }

        output[0] = new Vector3(x, foot - y, 0);
        output[1] = new Vector3(x + width, foot - y, 0);
        output[2] = new Vector3(x + width, foot - y - height, 0);
        output[3] = new Vector3(x, foot - y - height, 0);
    }

    private Vector3 GetTransPointGL(float x, float y, float foot)
    {
        GetTransPoint(ref x, ref y);
        return new Vector3(x, foot - y, 0);
    }

    /// <summary>Height that turns y over: a kept layer counts from 0 and is moved into place when it is drawn.</summary>
    private float GLHeight()
    {
        if (!GetMeshManager()!.IsDynamic())
            return 0;
        return isGUI_ ? Engine.Host.Height : render_?.GetHeight() ?? height_;
    }

    private Matrix OwnMatrix() => localMatrixIndex_ < 0 ? worldMatrix_ : localMatrixStack_[localMatrixIndex_].Own;

    private static void SetBox(int[] box, int x, int y, int width, int height)
    {
        box[0] = x;
        box[1] = y;
        box[2] = width;
        box[3] = height;
    }
}
