using form;
using Tests.game.windows;
using Xunit;
using static form.GameForm;

namespace Tests.game.view;

/// <summary>The bar below the campus while a site for a facility is sought.</summary>
public class BuildBarTests : WindowStage
{
    /// <summary>First of all what no other site would cure.</summary>
    [Fact]
    public void ARefusedSiteSaysWhyBesideItsPrice()
    {
        School();
        BuildMode.Begin(FacilityId.Shop);
        Shikin = 0;
        Assert.Contains("資金が足りません", Texts());
        Array.Fill(BillEnabled, (sbyte)1);
        Assert.Contains("これ以上建物を追加できません", Texts());
    }

    [Fact]
    public void WhatHasJustBeenBuiltIsNoObstacle()
    {
        School();
        Array.ForEach(MapIndex, column => Array.Clear(column));
        Array.ForEach(MapData, column => Array.Fill(column, Ground.Plain));
        BuildMode.Begin(FacilityId.Shop);
        BuildMode.Select();
        Assert.Equal(FacilityId.Shop, Cells.TypeAt(PointX, PointY));
        Assert.Contains($"場所({PointX},{PointY})", Texts());

        BuildMode.Begin(FacilityId.Shop);
        Assert.Contains("下に障害物があります", Texts());
    }
}
