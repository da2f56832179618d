/*
 * Passes three lobby callbacks on to the managers concerned: a changed event list to the event
 * reward manager, changed global buffs and event cost discounts to the in-game settings. The
 * handlers ignore what the callback carries and only pass on the signal.
 */
using OutGame;
using ZozivuVIR;

namespace Game;

internal sealed class EventPushes : FeaturePushes
{
    public override void HearLobby(ClientCallbackOverride_ lobby, bool on)
    {
        Pushes.Hear(on, ref lobby.OnChangedEventListVersion_Callback__, OnEventsChanged);
        Pushes.Hear(on, ref lobby.OnChangedGlobalBuffData_Callback__, OnBuffsChanged);
        Pushes.Hear(on, ref lobby.OnChangedEventCostDiscountData_Callback__, OnDiscountsChanged);
    }

    private static void OnEventsChanged(Current _) => Global.EventRewardManager.EventInfoChanged();

    private static void OnBuffsChanged(Current _) => Global.GameManager.IngameSetting.UpdateGlobalBuffList();

    private static void OnDiscountsChanged(Current _) => Global.GameManager.IngameSetting.UpdateEventCostDiscountList();
}
