/*
 * Keeps a guardian's record before and after a change together with a close callback, and opens
 * the matching result window as soon as this object is enabled. SetData and resultType have to be
 * set before that, since OnEnabled reads them at once.
 */
using DB.game;

namespace Game;

/// <summary>Keeps what came of a request, and opens its result when the page's animation shows this object.</summary>
public sealed partial class UIGuardianShowResult : Component
{
    public GuardianResultType resultType;

    private t_guardian? _before, _after;
    private Action? _onClose;

    public void SetData(t_guardian prev, t_guardian next, Action? close) => (_before, _after, _onClose) = (prev, next, close);

    protected override void OnEnabled()
    {
        switch (resultType)
        {
            case GuardianResultType.Growth: ShowGrowth(); break;
            case GuardianResultType.Enchant: ShowEnchant(); break;
            case GuardianResultType.Compose: ShowCompose(); break;
            case GuardianResultType.Awaken: ShowAwaken(); break;
        }
    }

    private void ShowGrowth()
    {
        // When the window does not open, the callback runs right away, so whoever waits for the
        // close still hears of it.
        if (Global.UIManager.OpenUI<UIGuardianGrowthResultWidget>(false) is { } result) result.Init(_before, _after, _onClose);
        else _onClose?.Invoke();
    }

    private void ShowEnchant()
    {
        if (Global.UIManager.OpenUI<UIGuardianEnchantResultWidget>(false) is { } result) result.Init(_before, _after, _onClose);
        else _onClose?.Invoke();
    }
}
