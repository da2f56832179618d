/*
 * Hides the conversation thumbnail at setup; at game start it shows the page and its parts
 * unconditionally, then resumes automatic play.
 */
namespace Game;

/// <summary>The page over a town.</summary>
public partial class UITownHUD : UIBaseBattlePage
{
    public override void Init()
    {
        base.Init();
        ShowLinkHUD(eHUDName.ThumbnailConversationBox, false);
    }

    public override void OnGameStart()
    {
        Owner.SetActive(true);
        ShowIngameUIs(true);
        ResumeAutomaticPlay();
    }
}
