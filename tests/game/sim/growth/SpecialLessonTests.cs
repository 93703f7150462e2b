using form;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.growth;

public class SpecialLessonTests : Visitors
{
    [Fact]
    public void ALessonCostsPointsOfItsKind()
    {
        int quiz = ZyugyoPointIndex[3], kind = ZyugyoKenkyuIndex[quiz];
        (ZyugyoKenkyuPoint[quiz], KenkyuPoint[kind]) = (20, 20);
        Assert.True(SpecialLesson.IsAffordable(quiz));
        SpecialLesson.Pay(quiz);
        Assert.Equal((0, false), (KenkyuPoint[kind], SpecialLesson.IsAffordable(quiz)));
    }

    /// <summary>The quiz raises the first subject by 6, fully up to a score of 40.</summary>
    [Theory]
    [InlineData(30, 0, 6, 0, 1, 7, 17)]
    [InlineData(30, 0, 8, 0, 1, 0, 1)]
    [InlineData(30, 0, 5, 6, 0, 1, 0)]
    [InlineData(31, 0, 3, 0, 3)]
    [InlineData(40, 0, 0, 0, 0)]
    [InlineData(99, 0, 1, 0, 3)]
    [InlineData(30, 6, 15, 0, 1, 0)]
    [InlineData(40, 6, 4, 0, 0, 1)]
    public void WhatAStudentLearnsDependsOnItsScoreAndItsAura(short score, sbyte aura, int gain, int auraAfter, params int[] draws)
    {
        int student = Student();
        short[] scores = ZyuminKamokuNow[HumanZyumin[student]];
        (scores[0], HumanFireNow[student], EventCall[EventFlag.AuraUnlocked]) = (score, aura, 1);
        var dice = Dice.Of(draws);
        Rnd = dice;

        int best = SpecialLesson.Teach(student, ZyugyoPointIndex[3]);
        SpecialLesson.StirAura(student, best);

        Assert.Equal((gain, gain, score + gain), (best, HumanPlusPara[student][0], scores[0]));
        Assert.Equal((auraAfter, draws.Length), (HumanFireNow[student], dice.Asked.Count));
    }
}
