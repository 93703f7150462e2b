namespace moriv.vanta.ui;

public partial class Image
{
    /// <summary>A text recorded while drawing into a picture.</summary>
    public struct TextRenderTask
    {
        public string Text;
        public float X, Y;
        public int Anchor;
        public int Color;
        public Font Font;
    }

    /// <summary>A speech balloon recorded while drawing into a picture.</summary>
    public struct BalloonRenderTask
    {
        public Balloon Balloon;
        public float X, Y;
        public Offscreen? Offscreen;
    }

    /// <summary>A touch area recorded while drawing into a picture, in pixels of that picture.</summary>
    public struct TouchTask
    {
        public SurfaceBase Surface;
        public TouchComponent Component;

        public TouchTask(SurfaceBase surface, TouchComponent component)
        {
            Surface = surface;
            Component = component;
            float scale = surface.GetScaleRatio() / 100f;
            component.x = (int)(component.x * scale + 0.01f);
            component.y = (int)(component.y * scale + 0.01f);
            component.width = (int)(component.width * scale + 0.01f);
            component.height = (int)(component.height * scale + 0.01f);
        }
    }
}
