/*
 * Copies the page template named by a Contents row under tfMainContents and lets touches walk its
 * pages from the first to the last, closing at once when no template loads.
 */
using TBL.ContentsTable;

namespace Game;

/// <summary>Explains a screen in a few pages. Each touch turns one.</summary>
public sealed partial class UIContentsTutorialWidget : UIWidget
{
    [Authored] private Transform tfMainContents = null!;

    private UIContentsTutorialComponent? tutorialComp;

    public void Init(Contents? contents)
    {
        if (!LoadContentsTutorial(contents)) OnClose(false);
    }

    public void OnClick_TutorialScreen()
    {
        // With three pages, touches at index 0 and 1 turn the page and the one at index 2 closes.
        if (tutorialComp == null || tutorialComp.IsLastPage) OnClose(false);
        else tutorialComp.NextPage();
    }

    private bool LoadContentsTutorial(Contents? contents)
    {
        if (UIContentsTutorialComponent.Load(contents?.TutorialPrefab) is not { } template) return false;
        tutorialComp = template.Copy(tfMainContents);
        tutorialComp.Init(0, false);
        return true;
    }
}
