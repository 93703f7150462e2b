namespace moriv.vanta.ui;

[Pending("loading and drawing")]
public partial class Seb
{
    public const int TEXID_NONE = -1, TEXID_FRECT = -2, TEXID_RECT = -3, TEXID_LINE = -4, TEXID_HIDELINE = -8, TEXID_HIDERECT = -9;

    public const int SP_FRAME_NO = 0, SP_TEX_ID = 1, SP_U = 2, SP_V = 3, SP_W = 4, SP_H = 5, SP_TRANS_X = 6, SP_TRANS_Y = 7,
        SP_REVERS_U = 8, SP_REVERS_V = 9, SP_BLEND = 10, SP_COLOR = 11, SP_END = 12;

    public Seb(byte[] data) { }
    public Seb(Seb seb) { }
    public int GetMaxFrame() => 0;
    public int GetCurFrame() => 0;
    public void SetCurFrame(int frame) { }
    public void Frame() { }
    public int GetLayersNum() => 0;
    public void Reverse(bool u, bool v) { }
    public bool IsFlipHorizontal() => false;
    public bool IsFlipVertical() => false;
    public void SetCacheSize(int size) { }
    public void SetOffset(float x, float y) { }
    public void ClearOffset() { }
    public string GetName() => "";
    public void SetName(string name) { }
    public ResourceManager? GetManager() => null;
    public void SetClip(int x, int y, int w, int h) { }
    public int[]? GetClip() => null;
    public void ClearClip() { }
    public void Dispose() { }
    public int[]? GetSprite(int frameNo, int lineNo) => null;
    public int[]?[] GetSprites(int frameNo) => throw new NotImplementedException();
    public int[]? GetSpriteLocal(int frameNo, int lineNo) => null;
    public int[]?[] GetSpritesLocal(int frameNo) => throw new NotImplementedException();
    public short[] GetBoundingRect(int frame) => throw new NotImplementedException();
    public int[] GetBoundingRect() => throw new NotImplementedException();
}
