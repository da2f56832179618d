/*
 * Redeems a coupon: it finds the row of the code, checks its time and whether the account has used
 * it, notes it and mails the reward, all in one deed. Used codes are kept per account, so its
 * other characters cannot redeem them again.
 */
using TBL.EventCalendar;
using TBL.RewardTable;

namespace Service;

internal sealed partial class LobbySession
{
    // A code is also the number of the message that explains it.
    private const eSERVER_ERROR NoSuchCoupon = (eSERVER_ERROR)934000001, CouponIsUsed = (eSERVER_ERROR)934000002, CouponIsOver = (eSERVER_ERROR)934000003;

    /// <summary>Sends what a code is worth.</summary>
    public override void UseCoupon(string coupon, Delegate_UseCoupon__out__ return_action__, Current current__) =>
        player.Do(deed =>
        {
            // Case and outer spaces do not count, so " abc1 " finds ABC1, and the table needs its
            // codes in upper case.
            var row = Need(Coupon.Map_.GetValueOrDefault(coupon.Trim().ToUpperInvariant()), coupon.Length == 0 ? eSERVER_ERROR.STRING_IS_EMPTY : NoSuchCoupon);
            Need(row.Begin <= deed.Now && deed.Now < row.End, CouponIsOver);
            var (all, account) = (Service.Coupons, player.Account.Uid);
            if (deed.Touch(all, account.Value) is not { } used) deed.Add(all, account.Value, used = new UsedCoupons { account_uid = account });
            Need(!used.codes.Contains(row.Code), CouponIsUsed);
            used.codes.Add(row.Code);
            deed.Mine.Send(eMailType.Coupon, FixedReward.Map_[row.RewardID]);
        }, return_action__.Invoke);
}
