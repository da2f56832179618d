using DB;
using TBL.GuildTable;

namespace Game;

/// <summary>Shows of a guildhall what the guild has made of it, also while somebody stands in it.</summary>
public sealed partial class GuildhallGrades : Component
{
    [Authored] private GuildhallPart[] _parts = [];

    /// <summary>Whatever hangs here takes the colour of the guild's emblem.</summary>
    [Authored] private SceneObject? _cloths;

    private Material? _dyed;

    protected override void OnEnabled()
    {
        Global.EventTriggerManager.AddListener(OnGuildInfoChange, QXEventTriggerType.GuildInfoChange);
        Show();
    }

    protected override void OnDisabled() => Global.EventTriggerManager?.DetachListener(OnGuildInfoChange, QXEventTriggerType.GuildInfoChange);

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (_dyed.Live() is { } dyed) Destroy(dyed);
    }

    private void OnGuildInfoChange(object[] args) => Show();

    private void Show()
    {
        var guild = GuildManager.Tables?.info;
        var grade = Math.Max(1, (int)(guild?.guild_agit_grade ?? 1));
        foreach (var part in _parts) part._part.Show(grade >= part._from && (part._until == 0 || grade <= part._until));
        if (PatternColor.Map_.TryGetValue(GuildManager.GetEmblemColorPatternId(guild?.guild_mark ?? 0), out var dye)) Dye(Utility.HexToColor(dye.ColorValue));
    }

    private void Dye(Color color)
    {
        if (_cloths.Live() is not { } cloths) return;
        foreach (var cloth in cloths.GetComponentsInChildren<MeshRenderer>(includeInactive: true))
        {
            if (_dyed == null && cloth.SharedMaterial is { } white) _dyed = new Material(white);
            cloth.SharedMaterial = _dyed;
        }
        if (_dyed != null) _dyed.Color = color;
    }
}
