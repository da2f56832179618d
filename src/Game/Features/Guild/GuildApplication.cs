using Engine.Text;

namespace Game;

/// <summary>How the player comes into a guild, from wherever he sees it: asks it, takes that back, or answers its invitation.</summary>
/// <param name="after">Runs when the guild has answered, whatever it said; after an invitation only when it went well.</param>
internal sealed class GuildApplication(GuildUid guild, string name, Action? after)
{
    private const int Question = 5000240, Welcome = 5000210, Asked = 5000220, Withdrawn = 5000105;

    private string Name => Markup.Plain(name);

    public void Join() => Global.UIManager.OpenMsgPopup(Question, null, () => GuildManager.JoinGuild(guild, isDone =>
    {
        if (isDone) Global.UIManager.OpenMsgPopup(GuildManager.HasGuild() ? Welcome : Asked, null, null, Name);
        after?.Invoke();
    }), Name);

    public void Withdraw() => GuildManager.CancelRequestJoin(guild, isDone =>
    {
        if (isDone) Global.UIManager.OpenMsgPopup(Withdrawn);
        after?.Invoke();
    });

    public void Accept() => Global.UIManager.OpenMsgPopup(Question, null, () => GuildManager.GuildInviteApproval(guild, isDone =>
    {
        if (!isDone) return;
        if (GuildManager.HasGuild()) Global.UIManager.OpenMsgPopup(Welcome, null, null, Name);
        after?.Invoke();
    }), Name);

    public void Decline() => GuildManager.GuildInviteReject(guild, isDone =>
    {
        if (isDone) after?.Invoke();
    });
}
