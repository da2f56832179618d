/*
 * Fills a row of the boss list from a DictionaryData and sends its two buttons back to the book.
 * UIDictionaryBossList calls SetData on each refresh, and a row may then serve another boss than
 * before, so whatever is shown must be set on every call. Neither button changes the row itself: a
 * claim or a look at the details runs through UIDictionaryBossScene.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A boss in the list. A press tells more of it.</summary>
public sealed partial class UIDictionaryBossItem : UIComponent
{
    [Authored] private SceneObject _hardDeco = null!;
    [Authored] private Image _imgIcon = null!;
    [Authored] private TextGraphic _txtTitle = null!;
    [Authored] private TextGraphic _txtName = null!;
    [Authored] private KillGauge _killAmount = null!;

    /// <summary>Nobody knows it yet.</summary>
    [Authored] private SceneObject _objLock = null!;
    [Authored] private Button _btnDetailInfo = null!;
    [Authored] private Button _btnGetReward = null!;
    [Authored] private SceneObject _objAllReceived = null!;

    public void SetData(DictionaryData dictionaryData, UIDictionaryBossScene book)
    {
        // The reward button is there for a beaten boss until its rewards are taken, but it can be
        // pressed only while IsGetReward holds; otherwise it is shown in the secondary look.
        var (isOpen, isReached) = (dictionaryData.IsCleard && !dictionaryData.IsRecivedReward, dictionaryData.IsGetReward);
        _hardDeco.Show(dictionaryData.IsHard);
        _imgIcon.Sprite = Global.UIManager.GetIconSprite(dictionaryData.monsterIcon, true);
        _txtTitle.Text = dictionaryData.tblMonster is { Title: > 0 and var title } ? TextExtension.GetText(title) : TextExtension.GetMessageText(dictionaryData.Habitat);
        _txtName.SetText(dictionaryData.tblMonster?.Name ?? 0);
        _killAmount.Show(dictionaryData.IsCleard);
        _killAmount.Show(dictionaryData);
        _btnGetReward.Show(isOpen);
        _btnGetReward.Interactable = isReached;
        _btnGetReward.GetComponent<ButtonLook>()!.Kind = isReached ? ButtonKind.Main : ButtonKind.Secondary;
        _btnGetReward.OnClick.Set(() => book._RequestReceiveReward(dictionaryData));
        _btnDetailInfo.OnClick.Set(() => book.ShowBossInfo(dictionaryData));
        _objLock.Show(!dictionaryData.IsCleard);
        _objAllReceived.Show(dictionaryData.IsRecivedReward);
    }
}
