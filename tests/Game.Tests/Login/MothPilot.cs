using Engine;
using Engine.UI;
using Maths;
using MiniGame;

namespace Game.Tests.Login;

/// <summary>
/// Plays the little game as a person does: it starts every run, aims at the middle of the next passage, and taps somewhat late and
/// somewhat beside the right moment.
/// </summary>
public sealed partial class MothPilot : Component
{
    /// <summary>Seconds from seeing to tapping.</summary>
    public float Reaction = 0.12f;

    /// <summary>How far beside its aim a tap is, in units.</summary>
    public float Mistake = 0.25f;

    private MiniPlayer _moth = null!;
    private List<ColumnObject> _columns = [];
    private float _aimedBeside;
    private float _tapsIn = -1;

    protected override void OnStarted() => _moth = Scenes.FindComponents<MiniPlayer>()[0];

    protected override void OnFrame()
    {
        var game = MiniGameManager.Instance!;
        if (!game.IsPlaying)
        {
            var start = game.Transform.Find("Screen/Area/BtnStart")!.Owner;
            if (start.Active) start.GetComponent<Button>()!.OnClick.Invoke();
            return;
        }
        if (_tapsIn >= 0)
        {
            _tapsIn -= Clock.Delta;
            if (_tapsIn < 0) game.PlayerJump();
            return;
        }
        if (_moth.Transform.Position.Y > Aim() + _aimedBeside) return;
        _tapsIn = Reaction;
        _aimedBeside = Dice.Range(-Mistake, Mistake);
    }

    /// <summary>A tap lifts the moth by most of a unit, so it is due somewhat below the middle.</summary>
    private float Aim()
    {
        if (_columns.Count == 0) _columns = Scenes.FindComponents<ColumnObject>();
        var (nearest, height) = (float.MaxValue, -2.4f);
        foreach (var column in _columns)
        {
            var place = column.Transform.Position;
            if (place.X < _moth.Transform.Position.X - 0.8f || place.X >= nearest) continue;
            (nearest, height) = (place.X, place.Y);
        }
        return height - 0.3f;
    }
}
