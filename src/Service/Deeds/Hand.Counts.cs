using DB.game;

namespace Service;

internal sealed partial class Hand
{
    /// <summary>Counts what may be done only so often in a period. The first time after its end begins a new one.</summary>
    public void Count(eResetDateType type, DateTime end, int id = 0, int times = 1)
    {
        var used = Tables.reset_date_list.Find(used => used.type == type && used.id == id);
        if (used == null) Tables.reset_date_list.Add(used = new t_reset_date { type = type, id = id });
        (used.count, used.reset_date) = used.reset_date > deed.Now ? (used.count + times, used.reset_date) : (times, end);
    }
}
