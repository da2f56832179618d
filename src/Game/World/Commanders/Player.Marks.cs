using System.Numerics;

namespace Game;

// What others see of a fallen player: that it is dead, that somebody could help, that somebody does.
public partial class Player
{
    private SceneObject? _deathEffect;
    private SceneObject? _helpEffect;
    private SceneObject? _reviveWaitEffect;

    public void ShowDeathEffect(bool bEnable) => ShowMark(ref _deathEffect, "FX_CH_Death01", bEnable);

    public void ShowHelpEffect(bool bEnable) => ShowMark(ref _helpEffect, "FX_CH_Help01", bEnable);

    public void ShowReviveWaitEffect(bool bEnable) => ShowMark(ref _reviveWaitEffect, "FX_CH_ReviveWait01", bEnable);

    /// <summary>Makes the mark when it is shown for the first time. It stays with the body, which a boss may have brought before it.</summary>
    private void ShowMark(ref SceneObject? mark, string effect, bool isShown)
    {
        if (mark == null && isShown)
        {
            mark = Utility.LoadEffect(effect);
            mark.Live()?.Transform.SetParent(TF, keepWorld: false);
        }
        if (mark == null) return;
        mark.SetActive(isShown);
        if (isShown) mark.Transform.LocalPosition = Vector3.UnitY * 0.1f;
    }

    private void RemoveMarks()
    {
        Destroy(_deathEffect);
        Destroy(_helpEffect);
        Destroy(_reviveWaitEffect);
    }
}
