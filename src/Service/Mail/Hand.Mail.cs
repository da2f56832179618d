using DB.game.mail;
using TBL.RewardTable;

namespace Service;

internal sealed partial class Hand
{
    private static readonly TimeSpan s_lifeOfLetters = TimeSpan.FromDays(30);

    /// <summary>Sends the character what found no room in its bag; false when nothing of this kind is sent.</summary>
    public bool Post(eRewardReasonType reason, ItemId id, int count)
    {
        // Whatever one wins in a dungeon comes like what everybody wins at its end.
        if (reason is eRewardReasonType.DungeonQTESuccess or eRewardReasonType.DungeonDamageRanker or eRewardReasonType.DungeonRevivalRanker) reason = eRewardReasonType.DungeonClear;
        if (Array.Find(TBL.Mail.Mail.Array_, row => row.IsRewardFail && row.RewardReasonType == reason) is not { } kind) return false;
        Send(kind.MailType, [new RewardPart(RewardKind.Item, id, count)]);
        return true;
    }

    /// <summary>Sends the character things of the service's own, in as many letters as they take. They wait, however full the box is.</summary>
    /// <param name="kind">Says what the letters read.</param>
    public void Send(eMailType kind, IEnumerable<RewardPart> contents)
    {
        foreach (var parts in contents.Where(Letter.CanHold).Chunk(Letter.Room)) Write(kind).Enclose(parts);
    }

    /// <summary>Puts an empty letter into the character's box.</summary>
    public t_mail Write(eMailType kind)
    {
        var life = TBL.Mail.Mail.Map_.GetValueOrDefault(kind)?.ExpirationDate is { Ticks: > 0 } own ? own : s_lifeOfLetters;
        var mail = new t_mail
        {
            character_uid = Uid,
            mail_uid = deed.NewId(),
            mail_type = kind,
            send_date = deed.Now,
            expire_date = deed.Now + life,
        };
        Mails.mail_list.Add(mail);
        return mail;
    }

    public void DropExpiredMails() => Mails.mail_list.RemoveAll(mail => mail.expire_date < deed.Now);

    /// <summary>Whether the purse holds so much more of a currency.</summary>
    public bool CanHold(eCostType type, int value) => type == eCostType.ShopMileage
        ? Tables.GetCostType(type) + value <= Tables.vipInfo.ShopMileageMax
        : Tables.CanRecieveGoods(type, value);
}
