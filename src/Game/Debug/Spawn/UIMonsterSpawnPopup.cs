/*
 * Fills a list with a row for each prop or wanted monster, and searches it by showing and hiding
 * those rows rather than building them anew. Init has to run first, since ClickSearch reads the
 * path that each row got from it. The search starts from its button or when the field is
 * submitted.
 */
using Engine.UI;
using TBL.PropTable;

namespace Game;

/// <summary>Lists what a developer can call into the world.</summary>
public partial class UIMonsterSpawnPopup : UIPopup
{
    [Authored] private Transform _trnContent = null!;
    [Authored] private UIMonsterSpawnContainer _chatContainer = null!;
    [Authored] private InputField SearchText = null!;
    [Authored] private Button SearchButton = null!;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        SearchButton.OnClick.Set(ClickSearch);
        SearchText.OnSubmit.Add(_ => ClickSearch());
    }

    /// <param name="isMonster">Monsters, or else things.</param>
    public void Init(bool isMonster)
    {
        using var rows = new PooledRows<UIMonsterSpawnContainer>(_trnContent, _chatContainer);
        if (!isMonster)
        {
            foreach (var prop in Prop.Array_) rows.Next().InitProp(prop);
            return;
        }
        var wanted = Global.GameManager.IngameSetting.WantMonsterIdList;
        // Without a list of wanted IDs, or with an empty one, each monster gets a row.
        foreach (var monster in TBL.MonsterTable.Monster.Array_)
            if (wanted is not { Count: > 0 } || wanted.Contains(monster.Monster_ID)) rows.Next().InitMonster(monster);
    }

    /// <summary>Shows what has the text in the path of its model.</summary>
    public void ClickSearch()
    {
        var text = SearchText.Text.ToLowerInvariant();
        // Rows keep their paths in lower case, so lowering the input makes the search ignore case.
        // Hidden rows are included, or a second search could not bring them back.
        foreach (var row in _trnContent.Owner.GetComponentsInChildren<UIMonsterSpawnContainer>(true)) row.Show(row.Path.Contains(text, StringComparison.Ordinal));
    }

    public void OnExit() => OnClose(true);
}
