using DB;
using DB.game;

namespace Service;

// Portals lead anywhere that is open to the character, so often a day. Who wants to travel more pays for the way; the journey itself is
// asked for after it.
internal sealed partial class FieldSession
{
    public override void UseTransportationPoint(int zoneID, Delegate_UseTransportationPoint__out__ return_action__, Current current__) =>
        Travel(zoneID, static deed =>
        {
            var tables = deed.Mine.Tables;
            Need(tables.UsedCount(eResetDateType.TransportationPoint) < (tables.vipInfo.tblVipInfo?.TransportationPoint ?? 0), eSERVER_ERROR.NO_MORE_TRANSPORTATION_POINT);
            deed.Mine.Count(eResetDateType.TransportationPoint, deed.Now.Date.AddDays(1));
        }, return_action__.Invoke);

    public override void UseItemTransportation(int zoneID, Delegate_UseItemTransportation__out__ return_action__, Current current__) =>
        Travel(zoneID, static deed => deed.Mine.Use(eInvenItemType.TransportationScroll, Math.Max(1, eConstValue.TRANSPORTATION_SCROLL_NEED_AMOUNT.GetConstValue())), return_action__.Invoke);

    /// <summary>Buys one journey back and makes it.</summary>
    public override void RecoveryOnceTransportationPoint(int zoneID, Delegate_RecoveryOnceTransportationPoint__out__ return_action__, Current current__) =>
        Travel(zoneID, static deed => Recover(deed, eConstValue.TRANSPORTATION_RECOVERY_ONCE_PRICE), return_action__.Invoke);

    /// <summary>Buys all of them back and makes the first.</summary>
    public override void RecoveryAllTransportationPoint(int zoneID, Delegate_RecoveryAllTransportationPoint__out__ return_action__, Current current__) =>
        Travel(zoneID, static deed => Recover(deed, eConstValue.TRANSPORTATION_RECOVERY_ALL_PRICE).count = 1, return_action__.Invoke);

    private void Travel(int zone, Action<Deed> pay, Action<eSERVER_ERROR> answer) => _player.Do(deed =>
    {
        Need(SharedProcess.IsOpenZone(deed.Mine.Tables, zone));
        deed.Once((pay, zone));
        pay(deed);
    }, answer);

    private static t_reset_date Recover(Deed deed, eConstValue price)
    {
        var used = Need(deed.Mine.Tables.reset_date_list.Find(used => used.type == eResetDateType.TransportationPoint && used.reset_date > deed.Now), eSERVER_ERROR.ALREADY_FULL_TRANSPORTATION_POINT);
        deed.Mine.Pay(eCostType.BonusCash, price.GetConstValue());
        return used;
    }
}
