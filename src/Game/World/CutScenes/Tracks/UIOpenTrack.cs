using Engine.Timeline;
using Game;

namespace QXTimeline;

/// <summary>Shows a page over the cut scene: a boss's name, or the button that skips it.</summary>
public sealed partial class UIOpenTrack : TimelineTrack<UIOpenTrack.UIOpenAsset>
{
    [Authored]
    public sealed partial class UIOpenAsset : TimelineClip
    {
        /// <summary>Nothing else of the interface is seen meanwhile.</summary>
        public bool HideOtherUI = true;

        /// <summary>The class of the page; none when empty.</summary>
        public string UIName = nameof(UIBossAppear);

        private UIWidget? mWidget;
        private TimelineDirector? _cutScene;
        private bool _isShown;

        private string PageName => UIName[(UIName.LastIndexOf('.') + 1)..];

        protected override void OnStarted(TimelineDirector director)
        {
            // Of two cut scenes at once the later one has the screen, and only its page would ever be closed.
            if (!Global.Instance || Main.IsFollowed(director)) return;
            (_isShown, _cutScene) = (true, director);
            if (HideOtherUI)
            {
                HideOthers();
                Global.UIManager.MoveTopUI();
            }
            if (UIName.Length == 0) return;
            // A lesson that waits behind the cut scene lets no card open, but it can still be skipped.
            mWidget = Global.UIManager.OpenUIScene(PageName) ?? Global.UIManager.OpenUIScene<UISkipScene>();
            if (mWidget is UISkipScene skip) skip.Init(Skip);
            else if (mWidget is UIBossAppear card) card.Init(Skip);
        }

        /// <summary>Whatever brings the page over the world back in the middle of it is too early.</summary>
        protected override void OnBeforeFrame(TimelineDirector director)
        {
            if (_isShown && HideOtherUI) HideOthers();
        }

        protected override void OnStopped(TimelineDirector director) => Restore();

        protected override void OnTimelineStopped(TimelineDirector director) => Restore();

        protected override void OnDestroyed() => Restore();

        private static void Skip(float seconds) => Main.Instance.Live()?.StopCutScene(seconds);

        private static void HideOthers()
        {
            Global.UIManager.GetHUD().Live()?.ForceHide();
            Global.UIManager.ForceHideEnforceTutorial();
        }

        private void Restore()
        {
            if (!_isShown || !Global.Instance) return;
            _isShown = false;
            if (Main.IsFollowed(_cutScene)) return;
            // Who skipped the cut scene has closed the page, and another one may stand in its place, or over it. A lesson that began meanwhile has opened it anew.
            Global.UIManager.CloseScenes(page => page is UISkipScene || page.GetType().Name == PageName);
            mWidget = null;
            if (!HideOtherUI) return;
            Global.UIManager.GetHUD().Live()?.RestoreFromForceHidden();
            Global.UIManager.RestoreFromForceHiddenEnforceTutorial();
        }
    }
}
