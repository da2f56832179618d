/*
 * Holds a curve and a distance rate for each axis, to be taken over as one set; the default curves
 * begin and end at 0.
 */
namespace Game;

/// <summary>One way to move for <see cref="FxLocalMoveRandom"/>.</summary>
[Authored]
public partial class FxLocalMoveData
{
    public FxLocalMove.DistanceRate xRateMove;
    public Curve localXMove = new((0, 0), (1, 0));
    public FxLocalMove.DistanceRate yRateMove;
    public Curve localYMove = new((0, 0), (1, 0));
    public FxLocalMove.DistanceRate zRateMove;
    public Curve localZMove = new((0, 0), (1, 0));
}
