namespace DataBuilder.Sound;

/// <summary>Lifts or lowers a part of the spectrum, sample by sample.</summary>
internal sealed class Filter
{
    private readonly double in0_, in1_, in2_, out1_, out2_;
    private double first_, second_;

    private Filter(double in0, double in1, double in2, double out0, double out1, double out2) =>
        (in0_, in1_, in2_, out1_, out2_) = (in0 / out0, in1 / out0, in2 / out0, out1 / out0, out2 / out0);

    /// <summary>Takes away what lies below a frequency.</summary>
    public static Filter HighPass(double frequency, double sharpness = 0.707)
    {
        (double cos, double width, _) = Shape(frequency, sharpness, 0);
        return new Filter((1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + width, -2 * cos, 1 - width);
    }

    /// <summary>Leaves only the surroundings of a frequency.</summary>
    public static Filter Band(double frequency, double sharpness)
    {
        (double cos, double width, _) = Shape(frequency, sharpness, 0);
        return new Filter(width, 0, -width, 1 + width, -2 * cos, 1 - width);
    }

    /// <summary>Lifts or lowers the surroundings of a frequency by so many decibels.</summary>
    public static Filter Peak(double frequency, double sharpness, double decibels)
    {
        (double cos, double width, double lift) = Shape(frequency, sharpness, decibels);
        return new Filter(1 + width * lift, -2 * cos, 1 - width * lift, 1 + width / lift, -2 * cos, 1 - width / lift);
    }

    /// <summary>Lifts or lowers everything above a frequency by so many decibels.</summary>
    public static Filter HighShelf(double frequency, double sharpness, double decibels)
    {
        (double cos, double width, double lift) = Shape(frequency, sharpness, decibels);
        double slope = 2 * Math.Sqrt(lift) * width;
        return new Filter(
            lift * (lift + 1 + (lift - 1) * cos + slope),
            -2 * lift * (lift - 1 + (lift + 1) * cos),
            lift * (lift + 1 + (lift - 1) * cos - slope),
            lift + 1 - (lift - 1) * cos + slope,
            2 * (lift - 1 - (lift + 1) * cos),
            lift + 1 - (lift - 1) * cos - slope);
    }

    private static (double Cos, double Width, double Lift) Shape(double frequency, double sharpness, double decibels)
    {
        (double sin, double cos) = Math.SinCos(2 * Math.PI * frequency / Recording.Rate);
        return (cos, sin / (2 * sharpness), Math.Pow(10, decibels / 40));
    }

    /// <summary>Filters a whole sound. It hears a loop's end before its beginning, as a listener does.</summary>
    public void Run(float[] samples, bool isLoop)
    {
        for (int i = isLoop ? Math.Max(0, samples.Length - Recording.Rate) : samples.Length; i < samples.Length; i++)
            Next(samples[i]);
        for (int i = 0; i < samples.Length; i++)
            samples[i] = Next(samples[i]);
    }

    public float Next(float sample)
    {
        // Without the trace, what dies away in a long pause ends in numbers so small that processors crawl.
        const double Trace = 1e-15;
        double result = in0_ * sample + first_ + Trace;
        first_ = in1_ * sample - out1_ * result + second_;
        second_ = in2_ * sample - out2_ * result;
        return (float)result;
    }
}
