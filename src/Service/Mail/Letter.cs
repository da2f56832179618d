/*
 * Turns rewards into the parallel columns of a letter and back, by one table of kinds; Hand.Send
 * filters with CanHold and cuts into chunks of Room before it calls Enclose.
 */
using DB.game.mail;
using TBL.RewardTable;

namespace Service;

/// <summary>What lies in a letter.</summary>
internal static class Letter
{
    /// <summary>The things that one letter can hold.</summary>
    public const int Room = 5;

    /// <summary>
    /// The order counts: Contents takes the first match, so a ClassItem, stored as Item, comes back
    /// as Item.
    /// </summary>
    private static readonly (RewardKind Kind, eMailRewardType Type)[] s_kinds =
    [
        (RewardKind.Cost, eMailRewardType.Cost), (RewardKind.Item, eMailRewardType.Item), (RewardKind.ClassItem, eMailRewardType.Item),
        (RewardKind.Title, eMailRewardType.Title), (RewardKind.Guardian, eMailRewardType.Guardian),
    ];

    public static bool CanHold(RewardPart part) => part.Count > 0 && Array.Exists(s_kinds, kind => kind.Kind == part.Kind);

    /// <summary>
    /// Fills from the first place on, so a second call overwrites what the first enclosed.
    /// </summary>
    public static void Enclose(this t_mail mail, params ReadOnlySpan<RewardPart> parts)
    {
        for (var i = 0; i < parts.Length; i++)
        {
            var part = parts[i];
            (mail.reward_type[i], mail.reward_type_id[i], mail.count[i]) = (Array.Find(s_kinds, kind => kind.Kind == part.Kind).Type, part.Id, (int)part.Count);
        }
    }

    public static IEnumerable<RewardPart> Contents(this t_mail mail) => mail.reward_type.Index().Where(static place => place.Item != eMailRewardType.None)
        .Select(place => new RewardPart(Array.Find(s_kinds, kind => kind.Type == place.Item).Kind, mail.reward_type_id[place.Index], mail.count[place.Index]));
}
