/*
 * Measures what drawing allocates and demands exactly zero bytes. One test repeats a frame made
 * directly on the context, the other lets Host.Frame run an offscreen picture with two drawing
 * callbacks. Pictures, delegates and the table of scales are made outside the measured call,
 * because they would count as garbage themselves.
 */
using Engine;
using Xunit;
using Image = moriv.vanta.ui.Image;

namespace Tests.render;

public class SteadyFrameTests : RenderTest
{
    /// <summary>What runs every frame leaves no garbage, so play never stops for it.</summary>
    [Fact]
    public void DrawingAllocatesNothing()
    {
        Image picture = Picture(16, 16, static (x, y) => x == y ? 0 : -1);
        Assert.Equal(0, Garbage.Of(() => DrawFrame(picture)));
    }

    [Fact]
    public void AnOffscreenPictureWithAKeptLayerAndTextsAllocatesNothing()
    {
        Image picture = Picture(16, 16, static (x, y) => x == y ? 0 : -1);
        int frame = 0;
        var offscreen = Offscreen.CreateOffscreen(
            (context, target) =>
            {
                // The counter changes the transform and the picture's place at each call, so a
                // frame is not a mere repeat of the last.
                target.SetStaticsTransform(frame++, 0, 0, 1, 1);
                context.DrawImage(picture, frame, 0);
                context.DrawString("学園", 5, 5);
                return true;
            },
            (context, _) =>
            {
                context.DrawImage(picture, 0, 0);
                return true;
            },
            static (out int width, out int height, out Image.Format format, out Image.Filter filter) =>
                (width, height, format, filter) = (64, 64, Image.Format.Default, Image.Filter.Default), 0);
        long allocated = Garbage.Of(Host.Frame);
        // Disposed before the assertion, so that a failure does not leave the offscreen behind for
        // other tests.
        offscreen.Dispose();
        Assert.Equal(0, allocated);
    }

    /// <summary>
    /// Every push has its pop within the loop and the flip mode is set back, so each round starts
    /// from the same state. Anything added here must not allocate, not even an array or a capturing
    /// lambda.
    /// </summary>
    private void DrawFrame(Image picture)
    {
        Begin(Grey);
        foreach (int scale in Scales)
        {
            g.Scale(scale);
            g.PushClip(0, 0, 90, 90);
            g.SetColor(Red);
            g.FillRect(0, 0, 50, 50);
            g.DrawRect(0, 0, 50, 50);
            g.DrawLine(0, 0, 50, 30, 2);
            g.FillArc(0, 0, 50, 50, 0, 300);
            g.PushRenderMode(Graphics.OP_ADD, 100, 200);
            g.DrawImage(picture, 10, 10);
            g.PopRenderMode();
            g.PushBlendMode(Graphics.BLEND_COLOR, Blue);
            g.DrawScaledImage(picture, 10, 10, 40, 40, 0, 0, 16, 16);
            g.PopBlendMode();
            g.SetFlipMode(Graphics.FLIP_HORIZONTAL);
            g.DrawImage(picture, 10, 10);
            g.SetFlipMode(Graphics.FLIP_NONE);
            g.DrawString("学園祭 123", 5, 5, Graphics.ANCHOR_CENTER);
            g.DrawString(Language.Verbatim("a line with a typed name"), 5, 20);
            g.PopClip();
        }

        g.BeginGLRender(true);
        g.FillRect(0, 0, 50, 50);
        g.DrawImage(picture, 10, 10);
        g.DrawString("学園祭 123", 5, 5);
        g.EndGLRender(false);
        // Flushed inside the measured call, so that the cost of work still queued counts too.
        Gpu.Flush();
    }

    private static readonly int[] Scales = [100, 300];
}
