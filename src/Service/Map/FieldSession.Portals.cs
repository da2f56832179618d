using DB;

namespace Service;

// Portals lead anywhere that is open to the character, so often a day.
internal sealed partial class FieldSession
{
    public override void UseTransportationPoint(int zoneID, Delegate_UseTransportationPoint__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var tables = deed.Mine.Tables;
            Need(SharedProcess.IsOpenZone(tables, zoneID));
            Need(tables.UsedCount(eResetDateType.TransportationPoint) < (tables.vipInfo.tblVipInfo?.TransportationPoint ?? 0), eSERVER_ERROR.NO_MORE_TRANSPORTATION_POINT);
            deed.Mine.Count(eResetDateType.TransportationPoint, deed.Now.Date.AddDays(1));
        }, return_action__.Invoke);
}
