using Engine.UI;

namespace Game;

/// <summary>All steps of a boss, with what each pays. It lies over the boss's page.</summary>
public sealed partial class UIDictionaryBossKillRewardPopup : UIComponent
{
    [Authored] private Button _backGround = null!;
    [Authored] private Button _closeButton = null!;
    [Authored] private ListView _rewardScrollView = null!;

    private DictionaryData? _data;

    public void Open(DictionaryData dictionaryData)
    {
        _data = dictionaryData;
        this.Show(true);
        Fill(isFromTop: true);
    }

    /// <summary>Shows what was paid meanwhile.</summary>
    public void Refresh()
    {
        if (Owner.ActiveSelf && _data is not null) Fill(isFromTop: false);
    }

    protected override void OnCreated()
    {
        _backGround.OnClick.Set(() => this.Show(false));
        _closeButton.OnClick.Set(() => this.Show(false));
    }

    private void Fill(bool isFromTop) =>
        _rewardScrollView.Show<UIDictionaryBossKillRewarSlot>(_data!.Steps.Count, (row, index) => row.SetData(_data!, index), isFromTop);
}
