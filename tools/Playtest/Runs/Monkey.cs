using System.IO;
using Engine;

namespace Playtest;

/// <summary>Random input in whole frames. It comes in rounds, each a new start on a fresh copy of the save, since sooner or later
/// a monkey ends the program or deletes its school.</summary>
internal sealed class Monkey(Options options)
{
    private const int InputsOfRound = 5000;

    /// <summary>On average after so many inputs the monkey finds its way back to the campus, and does a deed there.</summary>
    private const int InputsBetweenDeeds = 120;

    private readonly Random random_ = new(options.Seed);
    private readonly string scratch_ = Device.DataFolder;
    private int inputs_;

    public static void Run(Options options) => new Monkey(options).Run();

    private void Run()
    {
        var paws = new Paws(random_);
        var deeds = new Deeds(random_);
        Host.FrameStarting += paws.AnswerDialog;
        if (options.English)
            Findings.Proofread();
        Findings.Guard(() =>
        {
            for (int round = 0; inputs_ < options.Inputs && Findings.Errors == 0; round++)
            {
                Begin(round);
                PlayRound(paws, deeds);
                Console.WriteLine($"  {inputs_,7} inputs: week {TimeDay}, {Standing.Students} students, "
                    + $"{Standing.Teachers} teachers, {Lots.Count(BillMax, slot => BillEnabled[slot] > 0)} facilities");
            }
        });
        Console.WriteLine($"seed {options.Seed}: {inputs_} inputs, {Album.WindowsSeen} windows seen, errors {Findings.Errors}");
    }

    private void Begin(int round)
    {
        Session.End();
        Device.DataFolder = Directory.CreateDirectory(Path.Combine(scratch_, $"round {round}")).FullName;
        if (options.UserData is { } saves)
            Session.CopySaves(saves, Device.DataFolder);
        Session.Start(options.English);
        Session.LoadDice(random_.Next());
        if (options.UserData is null)
            Title.Found(random_.Next(Options.Maps), random_.Next());
        else
            Title.Continue();
    }

    private void PlayRound(Paws paws, Deeds deeds)
    {
        try
        {
            for (int end = Math.Min(inputs_ + InputsOfRound, options.Inputs); inputs_ < end && Findings.Errors == 0; inputs_++)
            {
                paws.Move();
                Album.Look();
                if (random_.Next(InputsBetweenDeeds) == 0 && MainMode == PlayMode.Playing)
                    deeds.DoOne();
            }
        }
        catch (ProgramEnded)
        {
            // A monkey may quit. Had the program failed, it would have logged why.
        }
    }
}
