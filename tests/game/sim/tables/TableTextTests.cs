/*
 * Checks how TableText reads rows of numbers and quoted texts, and which malformed rows it
 * refuses.
 */
using form;
using Xunit;

namespace Tests.game.sim.tables;

public class TableTextTests
{
    [Fact]
    public void ReadsCellsPastRemarksAndBlankLines()
    {
        // Inside quotes, spaces, | and # belong to the text; outside, # starts a remark.
        var table = new TableText("# id name\n\n  -7 \"a b|#\"  # remark\n12 \"\"");

        Assert.True(table.Next());
        Assert.Equal((-7, "a b|#"), (table.Int(), table.Text()));
        Assert.True(table.Next());
        Assert.Equal((12, ""), (table.Int(), table.Text()));
        Assert.False(table.Next());
    }

    [Fact]
    public void RefusesARowOfTheWrongLength()
    {
        // In turn: a cell left unread, a read past the row's end, and a quote never closed.
        Assert.Throws<FormatException>(() => { var t = new TableText("1 2\n3"); t.Next(); t.Int(); t.Next(); });
        Assert.Throws<FormatException>(() => { var t = new TableText("1\n2"); t.Next(); t.Int(); t.Int(); });
        Assert.Throws<FormatException>(() => { var t = new TableText("\"open"); t.Next(); t.Text(); });
    }
}
