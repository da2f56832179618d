using MultiGame;

namespace Game;

/// <summary>Stands in for a monster that loses a fight on a stage.</summary>
public sealed partial class MonsterPresenter : StagePresenter
{
    /// <summary>The monster's row.</summary>
    public int Monster;

    /// <summary>The first blow after so many seconds is enough for it.</summary>
    public float Endures;

    /// <summary>Whose strokes and skills reach it.</summary>
    public StagedBlows Blows = null!;

    private double _since;

    protected override ActorObject? Enter() =>
        Utility.GetCommanderPath(eObjectType.MONSTER, Monster) is { } path ? StageActor.Enter(path.Path_ID, eObjectType.MONSTER, null, Transform, partsLoadAsync: false) : null;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _since = Clock.GameTime;
        if (Actor == null) return;
        Blows.Targets.Add(Actor, Suffer);
    }

    protected override void OnLateFrame() => ScreenLight.Shine(Actor, CharacterStage.Light);

    protected override void OnDisabled()
    {
        if (Actor) Blows.Targets.Remove(Actor);
        base.OnDisabled();
    }

    private void Suffer()
    {
        var isOver = Clock.GameTime - _since >= Endures;
        if (isOver) Blows.Targets.Remove(Actor!);
        Play(isOver ? "StandDeath" : "Damage");
    }
}
