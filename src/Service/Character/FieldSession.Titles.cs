using MultiGame;
using ZozivuVIR;

namespace Service;

internal sealed partial class FieldSession
{
    /// <summary>When the next title is over that was lent for a time; long ago while nobody has looked.</summary>
    private DateTime _nextTitleEnd;

    public override void SetTitle(short titleID, Delegate_SetTitle__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.WearTitle(titleID), return_action__.Invoke);

    /// <summary>What was lent for a time strengthens no longer than that, and nobody goes on wearing it.</summary>
    public void EndTitles(DateTime now)
    {
        if (now < _nextTitleEnd) return;
        _nextTitleEnd = DateTime.MaxValue;
        var isWornOver = false;
        foreach (var block in Tables.title)
        {
            for (var i = 0; i < block.title_id.Length; i++)
            {
                var end = block.expire_date[i];
                if (end == DateTime.MinValue) continue;
                if (end > now) _nextTitleEnd = end < _nextTitleEnd ? end : _nextTitleEnd;
                else isWornOver |= block.title_id[i] == Tables.character.title_id;
            }
        }
        Hero.Recount();
        _player.Do(deed =>
        {
            var tables = deed.Mine.Tables;
            if (isWornOver && tables.character.title_id > 0) deed.Mine.WearTitle(0);
            // The next level or find would seem to give so much less.
            tables.battlePower.value = Stats.Of(tables).Power;
        });
    }
}
