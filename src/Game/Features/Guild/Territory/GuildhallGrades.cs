using DB;

namespace Game;

/// <summary>Shows of a guildhall what the guild has made of it, also while somebody stands in it.</summary>
public sealed partial class GuildhallGrades : Component
{
    [Authored] private GuildhallPart[] _parts = [];

    protected override void OnEnabled()
    {
        Global.EventTriggerManager.AddListener(OnGuildInfoChange, QXEventTriggerType.GuildInfoChange);
        Show();
    }

    protected override void OnDisabled() => Global.EventTriggerManager?.DetachListener(OnGuildInfoChange, QXEventTriggerType.GuildInfoChange);

    private void OnGuildInfoChange(object[] args) => Show();

    private void Show()
    {
        var grade = Math.Max(1, (int)(GuildManager.Tables?.info?.guild_agit_grade ?? 1));
        foreach (var part in _parts) part._part.Show(grade >= part._from && (part._until == 0 || grade <= part._until));
    }
}
