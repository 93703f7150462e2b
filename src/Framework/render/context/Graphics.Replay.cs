using System.Numerics;
using Engine;

namespace moriv.vanta.ui;

/// <summary>Texts, balloons and touch areas that were drawn into a picture are not part of its pixels. They are repeated on the
/// screen where the picture is drawn, so that texts stay crisp.</summary>
public partial class Graphics
{
    private static readonly Font _drawBitmapFont = new();
    private static readonly Font FontBefore = new();

    /// <summary>Repeats texts and balloons where the picture's source rectangle is shown.</summary>
    private void ReplayTasks(Image image, Area target, Area source)
    {
        float scale = Math.Min(target.Width / source.Width, target.Height / source.Height);
        float left = target.X - scale * source.X, top = target.Y - scale * source.Y;
        ClipRect(target.X, target.Y, target.Width, target.Height, true);
        Font.PushLocalizeSetting(false);
        try
        {
            if (image.textRenderTasks_.Count > 0)
                ReplayTexts(image, left, top, scale);
            foreach (Image.BalloonRenderTask task in image.balloonRenderTasks_)
                ReplayBalloon(task, left, top, scale);
        }
        finally
        {
            Font.PopLocalizeSetting();
            PopClip();
        }
    }

    private void ReplayTexts(Image image, float left, float top, float scale)
    {
        // Smaller ones cannot be read, and their sizes would stand for the preset ones.
        const int SmallestText = 3;
        int color = color_;
        GetFont(FontBefore);
        foreach (Image.TextRenderTask task in image.textRenderTasks_)
        {
            int size = ToPixels(scale * task.Font.GetUnscaledHeight());
            if (size < SmallestText)
                continue;
            _drawBitmapFont.Copy(task.Font);
            _drawBitmapFont.SetSize(size);
            SetFont(_drawBitmapFont);
            SetColor(task.Color);
            DrawString(task.Text, left + scale * task.X, top + scale * task.Y, task.Anchor);
        }

        SetColor(color);
        SetFont(FontBefore);
    }

    private void ReplayBalloon(in Image.BalloonRenderTask task, float left, float top, float scale)
    {
        Matrix4x4 matrix = Matrix4x4.Identity;
        if (task.Offscreen is not null)
        {
            matrix = task.Offscreen.dynamicTransform_;
            matrix.M42 = -matrix.M42;
        }
        // The balloon's clip and masks were given in the picture, and follow it to its place.
        matrix *= Matrix4x4.CreateScale(scale, scale, 1) * Matrix4x4.CreateTranslation(left, top, 0);
        float before = task.Balloon.scale2_;
        task.Balloon.scale2_ *= scale;
        try
        {
            task.Balloon.Draw(this, left + scale * task.X, top + scale * task.Y, matrix);
        }
        finally
        {
            task.Balloon.scale2_ = before;
        }
    }

    /// <summary>Registers copies of the picture's touch areas, moved along with it.</summary>
    private static void ReplayTouches(Image image, float offsetX, float offsetY)
    {
        foreach (Image.TouchTask task in image.touchTasks_)
        {
            if (task.Surface.ExistTouchComponent(task.Component))
                continue;
            TouchComponent copy = new(task.Component)
            {
                x = (int)(offsetX + task.Component.x),
                y = (int)(offsetY + task.Component.y),
                hasCount = 0,
            };
            if (copy.option is not null)
                copy.option.hasCount = 0;
            task.Surface.AddTouchComponent(copy);
        }
    }
}
