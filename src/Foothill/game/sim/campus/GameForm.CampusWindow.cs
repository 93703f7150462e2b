namespace form;

public partial class GameForm
{
    private const int PlantMode = 5;  // KentikuMode of trees and flower beds

    /// <summary>What lies in a block of four by four cells: finished facilities by type, and the ground that combinations ask
    /// for.</summary>
    private sealed class CampusWindow
    {
        private const int Pond = 12, RaisedLand = 14, Lawn = 55;

        private readonly int[] types_ = new int[96];
        private int slopes_, lawns_, waters_, plants_;

        /// <summary>Cells with finished facilities, plants included.</summary>
        public int Facilities { get; private set; }

        public void Look(int anchorX, int anchorY)
        {
            Array.Clear(types_);
            slopes_ = lawns_ = waters_ = plants_ = Facilities = 0;
            for (var x = anchorX - 2; x <= anchorX + 1; x++)
            {
                for (var y = anchorY - 2; y <= anchorY + 1; y++)
                {
                    if (IsPlayable(x, y))
                        Add(x, y);
                }
            }
        }

        /// <summary>Whether a part of a combination is there. Any plant will do for a plant.</summary>
        public bool Has(int part) => part != 0 && KentikuMode[KentikuPointIndex[part]] switch
        {
            2 or 3    => types_[part] >= 1,
            PlantMode => plants_ >= 1,
            _ => part switch
            {
                Pond       => waters_ >= 1,
                RaisedLand => slopes_ >= 1,
                Lawn       => lawns_ >= 1,
                _          => false,
            },
        };

        private void Add(int x, int y)
        {
            if (SlopeCode(x, y) != 0)
                slopes_++;
            if (Joins(x, y, Ground.Walkable, LawnFamily))
                lawns_++;
            if (MapIndex[x][y] == Ground.Water)
                waters_++;
            if (MapIndex[x][y] != Ground.Facility || BillKouzi[MapData[x][y]] != 0)
                return;

            types_[TypeAt(x, y)]++;
            Facilities++;
            if (KentikuMode[BillKentiku[MapData[x][y]]] == PlantMode)
                plants_++;
        }
    }
}
