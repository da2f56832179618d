/*
 * Extends the draw that SetLocalMove makes for each move: the base picks the turn about the
 * forward axis, then one set replaces the curves and rates the base reads.
 */
namespace Game;

/// <summary>Moves along one of several sets of curves, drawn by chance.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class FxLocalMoveRandom : FxLocalMove
{
    public List<FxLocalMoveData> fxLocalMoveDatas = [new()];

    public override void Random()
    {
        base.Random();
        // Without sets the present curves stay in use.
        if (fxLocalMoveDatas.Count == 0) return;
        var drawn = fxLocalMoveDatas[System.Random.Shared.Next(fxLocalMoveDatas.Count)];
        (xRateMove, localXMove) = (drawn.xRateMove, drawn.localXMove);
        (yRateMove, localYMove) = (drawn.yRateMove, drawn.localYMove);
        (zRateMove, localZMove) = (drawn.zRateMove, drawn.localZMove);
    }
}
