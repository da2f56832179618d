using MultiGame;
using ZozivuVIR;

namespace Service;

internal sealed partial class FieldSession
{
    public override void SetTitle(short titleID, Delegate_SetTitle__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.WearTitle(titleID), return_action__.Invoke);
}
