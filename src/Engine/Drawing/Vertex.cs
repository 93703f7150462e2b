using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A corner: place, texture coordinates (v upwards) and colour.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex
{
    public float X, Y, Z, U, V;

    /// <summary>Red in the lowest byte, alpha in the highest (see <see cref="Colour.FromArgb"/>).</summary>
    public uint Rgba;

    public Vertex(float x, float y, float z, float u, float v, uint rgba)
    {
        X = x;
        Y = y;
        Z = z;
        U = u;
        V = v;
        Rgba = rgba;
    }
}

/// <summary>Colour words.</summary>
public static class Colour
{
    /// <summary>White, opaque.</summary>
    public const uint White = 0xFFFFFFFF;

    /// <summary>0xAARRGGBB to the word of a vertex.</summary>
    public static uint FromArgb(int argb) =>
        (uint)argb & 0xFF00FF00 | (uint)argb >> 16 & 0xFF | ((uint)argb & 0xFF) << 16;
}

/// <summary>A rectangle in pixels from the top left, y downwards.</summary>
public readonly record struct Area(float X, float Y, float Width, float Height);
