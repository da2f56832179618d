/*
 * Shows the terms of service or the privacy policy in the explanation panel. A press on either
 * view button goes through OpenDocument, which shows the panel, writes its captions and starts the
 * WebRequest routine with the address from _client_info. The routine splits the fetched bytes into
 * paragraphs and gives each its own text object under the template's parent. The closing buttons
 * hide the panel without stopping a running fetch.
 */
using System.Collections;
using Engine.UI;

namespace Game;

public sealed partial class UITermsOfServiceScene
{
    private const int AcceptText = 2160, ServiceTitle = 2170, PrivacyTitle = 2180;

    [Authored] private SceneObject objExplanation = null!;
    [Authored] private ScrollView scrollRectExplain = null!;
    [Authored] private Button btnExplainExit = null!;
    [Authored] private QXButton btnExplainOk = null!;
    [Authored] private TextGraphic txtExplainOK = null!;
    [Authored] private TextGraphic txtExplainTitle = null!;

    /// <summary>One paragraph; the others are copies of it beside it.</summary>
    [Authored] private TextGraphic txtExplainDesc = null!;

    public void OnClick_ServiceTermsView() => OpenDocument(ServiceTitle, Global.AppVerifying._client_info?.terms_url);

    public void OnClick_PrivatePolcyView() => OpenDocument(PrivacyTitle, Global.AppVerifying._client_info?.privacy_policy_url);

    public void OnClick_TermsExplainExit() => ShowDocument(false);

    public void OnClick_TermsExplainOk() => ShowDocument(false);

    /// <summary>Fetches a document and lays it out; when it cannot be had, the panel stays empty.</summary>
    /// <param name="text">The template of a paragraph.</param>
    public IEnumerator WebRequest(TextGraphic text, string url)
    {
        scrollRectExplain.VerticalPosition = 1;
        var pages = text.Transform.Parent!;
        // Hides the template along with its copies, so paragraphs of an earlier, longer document
        // cannot remain below a shorter one.
        foreach (var page in pages.Children) page.Owner.SetActive(false);

        using var request = Engine.WebRequest.Get(url);
        yield return request.Send();
        if (request.Outcome != WebOutcome.Success)
        {
            Log.Error($"The document cannot be read: {request.Error}");
            yield break;
        }
        var paragraphs = TermsDocument.SplitParagraphs(TermsDocument.Decode(request.Bytes));
        for (var i = 0; i < paragraphs.Count; i++)
        {
            // Texts from earlier documents are used again before new copies are made: with 3
            // children and 5 paragraphs, the first 3 are refilled and 2 copies are added. Each
            // child that is reused must carry a TextGraphic.
            var page = i < pages.Children.Count ? pages.Children[i].Owner : text.Owner.Copy(pages);
            page.GetComponent<TextGraphic>()!.Text = paragraphs[i];
            page.SetActive(true);
        }
    }

    private void OpenDocument(int title, string? url)
    {
        ShowDocument(true);
        Write(txtExplainOK, AcceptText);
        Write(txtExplainTitle, title);
        // The document that was asked for before must not arrive in this one.
        StopAllRoutines();
        if (txtExplainDesc) StartRoutine(WebRequest(txtExplainDesc, url ?? ""));
    }

    private void ShowDocument(bool shown)
    {
        objExplanation.Show(shown);
    }
}
