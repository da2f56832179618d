/*
 * Opens the guardian reward popup, fills it and starts its purple animation; without a popup
 * nothing is built, and without an animator only the animation is left out.
 */
using Engine;
using Game;

namespace Gallery.Widgets;

[Exhibit("guardian-reward", "A guardian that the player was given, in the light of its grade")]
internal static class GuardianRewards
{
    public static void Build(Stage stage)
    {
        if (Client.Start(stage).OpenUI<UICommonGuardianRewardPopup>(false) is not { } popup) return;
        popup.SetTitle("A new companion");
        popup.InitAttendanceGuardian(1, 1);
        popup.GetComponent<Animator>()?.Play(popup.Anim_Reward_Popup01_Guardian02_Purple);
    }
}
