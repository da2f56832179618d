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
        if (isWornOver && Tables.character.title_id > 0) _player.Do(static deed => deed.Mine.WearTitle(0));
    }
}
