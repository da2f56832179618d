/*
 * Keeps two consents, for the service terms and for personal data, and a third flag that sets both
 * at once. Opening the scene leads to OnEnterPage, which hides the document panel, reads the
 * message table, writes the captions, binds the buttons and draws the ticks. The toggle handlers
 * change the flags and then call ShowAgreements, which makes the images match them. OnClick_OK
 * hands the result to confirmCallback and does not close the scene itself.
 */
using Engine.UI;
using TBL.LoginMessageTable;

namespace Game;

/// <summary>Asks for consent to the terms of service and to the use of personal data, and shows both documents.</summary>
public sealed partial class UITermsOfServiceScene : UIScene, IStartupScene
{
    [Authored] private QXButton btnOk = null!;
    [Authored] private TextGraphic txtTitle = null!;
    [Authored] private TextGraphic txtOK = null!;
    [Authored] private QXButton toggleWholeTerms = null!;
    [Authored] private QXButton toggleServiceTerms = null!;
    [Authored] private QXButton togglePersonalTerms = null!;
    [Authored] private Image imageWholeTerms = null!;
    [Authored] private Image imageServiceTerms = null!;
    [Authored] private Image imagePersonalTerms = null!;
    [Authored] private TextGraphic txtWholeTerms = null!;
    [Authored] private TextGraphic txtServiceTerms = null!;
    [Authored] private TextGraphic txtPersonalTerms = null!;
    [Authored] private QXButton btnServiceTerms = null!;
    [Authored] private QXButton btnPersonalTerms = null!;
    [Authored] private TextGraphic txtServiceView = null!;
    [Authored] private TextGraphic txtPersonalView = null!;

    /// <summary>
    /// The three flags start as false and are not reset by OnEnterPage, so entering the page again
    /// shows the choices already made.
    /// </summary>
    private bool agreeWholeTerms;
    private bool agreeServiceTerms;
    private bool agreePersonalTerms;

    /// <summary>Hears whether the player agreed to everything that is needed.</summary>
    public Action<bool>? confirmCallback { get; set; }

    public override void OnEnterPage(object? t)
    {
        base.OnEnterPage(t);
        ShowDocument(false);
        // Must come before WriteTexts, which looks its messages up in the table's map.
        Global.DataManager.ReadLoginMessageTable();
        WriteTexts();
        BindButtons();
        ShowAgreements();
    }

    /// <summary>
    /// The two single consents decide, and agreeWholeTerms is not asked: with just one of the two
    /// ticked, the callback hears false.
    /// </summary>
    public void OnClick_OK() => confirmCallback?.Invoke(agreeServiceTerms && agreePersonalTerms);

    public void OnClick_WholeTerms()
    {
        // The single flags take the new value of the whole one, whatever they were: from whole
        // off, service on and personal off, one press turns all three on and the next turns all
        // three off.
        agreeWholeTerms = !agreeWholeTerms;
        agreeServiceTerms = agreePersonalTerms = agreeWholeTerms;
        ShowAgreements();
    }

    public void OnClick_ServiceTerms()
    {
        agreeServiceTerms = !agreeServiceTerms;
        ShowAgreements();
    }

    public void OnClick_PersonalTerms()
    {
        agreePersonalTerms = !agreePersonalTerms;
        ShowAgreements();
    }

    /// <summary>The back key closes a document, but never the question.</summary>
    public void OnBackButton() => ShowDocument(false);

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        OnEnterPage(null);
    }

    private void WriteTexts()
    {
        Write(txtTitle, 2100);
        Write(txtWholeTerms, 2110);
        Write(txtServiceTerms, 2120);
        Write(txtPersonalTerms, 2130);
        Write(txtServiceView, 2150);
        Write(txtPersonalView, 2150);
        Write(txtOK, AcceptText);
    }

    private void BindButtons()
    {
        Bind(btnOk, OnClick_OK);
        Bind(toggleWholeTerms, OnClick_WholeTerms);
        Bind(toggleServiceTerms, OnClick_ServiceTerms);
        Bind(togglePersonalTerms, OnClick_PersonalTerms);
        Bind(btnServiceTerms, OnClick_ServiceTermsView);
        Bind(btnPersonalTerms, OnClick_PrivatePolcyView);
        Bind(btnExplainExit, OnClick_TermsExplainExit);
        Bind(btnExplainOk, OnClick_TermsExplainOk);
    }

    private void ShowAgreements()
    {
        imageWholeTerms.Show(agreeWholeTerms);
        imageServiceTerms.Show(agreeServiceTerms);
        imagePersonalTerms.Show(agreePersonalTerms);
    }

    /// <summary>A text that the table lacks stays as the template has it.</summary>
    private static void Write(TextGraphic? label, int message)
    {
        if (label && LoginMessage.Map_.TryGetValue(message, out var row)) label.Text = row.Text;
    }

    private static void Bind(Button? button, Action handler)
    {
        if (button) button.OnClick.Set(handler);
    }
}
