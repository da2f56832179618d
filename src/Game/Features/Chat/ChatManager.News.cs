/*
 * Turns game events into system lines in the local channel. Listen hooks the two handlers up at
 * the start of a level and takes them off at its end. Each handler checks the shape of its untyped
 * arguments, ignores what does not fit, and passes text numbers and values to AddNews. Those lines
 * are shown as markup, so player names go through Markup.Plain first.
 */
using Engine.Text;
using OutGame;
using UIExtension;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game;

// Who defeated whom, and what monsters leave, is told in the channel.
public sealed partial class ChatManager
{
    private const int Defeated = 2100000, Obtained = 2100010, DefeatedBy = 2100100;

    public override void OnLevelStart() => Listen(true);

    public override void OnLevelEnd() => Listen(false);

    private void Listen(bool on)
    {
        Global.EventTriggerManager.Hear(on, QXEventTriggerType.CharacterDeathMessage, OnMessageCharacterDeath);
        Global.EventTriggerManager.Hear(on, QXEventTriggerType.MonsterDropReward, OnMonsterDropReward);
    }

    /// <summary>Tells when a player has defeated another one.</summary>
    private void OnMessageCharacterDeath(params object[] args)
    {
        // Dying by one's own hand is no news, and negative ids are dropped before the lookup.
        if (args is not [int dead, int killer] || dead == killer || dead < 0 || killer < 0) return;
        if (Global.GameManager.IngameSetting.TblGameMode is not { UsablePKNoticeChat: true }) return;
        // Both must be found as live players, so a death by a monster tells nothing. The winner's
        // name fills the first place of the text, the loser's the second.
        if (Find(dead) is { } loser && Find(killer) is { } winner) AddNews(DefeatedBy, Markup.Plain(winner.displayName ?? ""), Markup.Plain(loser.displayName ?? ""));

        static Player? Find(int id) => Global.ObjectManager.FindByNID<Player>(id).Live();
    }

    private void OnMonsterDropReward(params object[] args)
    {
        if (args is not [string finder, int monsterId, ..]) return;
        // A monster missing from the table only loses this line; its drops are still told below.
        if (MonsterRow.Array_.FirstOrDefault(row => row.Monster_ID == monsterId) is { } monster) AddNews(Defeated, TextExtension.GetText(monster.Name));
        if (args is not [_, _, RewardInfo reward]) return;
        foreach (var (name, color, count) in GetDropItemPropertiesList(reward))
        {
            var shown = color == Color.White ? name : $"<color=#{Utility.ColorToHexWithAlpha(color)}>{name}</color>";
            AddNews(Obtained, Markup.Plain(finder), shown, count);
        }
    }

    /// <summary>
    /// Items and costumes count as 1 each, consumables bring their own count: one sword and a stack
    /// of 3 potions give two entries, with 1 and 3. The last step looks up name and colour for all
    /// three sources alike.
    /// </summary>
    private static IEnumerable<(string Name, Color Color, int Count)> GetDropItemPropertiesList(RewardInfo data) =>
        data.items.Select(static item => (item.GetName(), item.GetGrade(), 1))
            .Concat(data.consumeItems.Select(static item => (item.GetName(), item.GetGrade(), item.count)))
            .Concat(data.costumeItems.Select(static item => (item.GetName(), item.GetGrade(), 1)))
            .Select(static found => (TextExtension.GetText(found.Item1), Const.ItemGradeColor.GetGraedColor(found.Item2), found.Item3));

    private void AddNews(int text, params object[] values) => AddChannelMessage(TextExtension.GetText(text, values), eChatType.Local, isCastSystem: true);
}
