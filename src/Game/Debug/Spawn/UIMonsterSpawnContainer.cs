using System.Numerics;
using Engine.UI;
using MultiGame;
using TBL.PathInfoTable;
using TBL.PropTable;
using UIExtension;

namespace Game;

/// <summary>A monster or a thing that appears near the player when its row is pressed.</summary>
public partial class UIMonsterSpawnContainer : Component
{
    private const int Tries = 10;
    private const float Reach = 10;

    /// <summary>Things that only this client knows; the channel counts from 1000.</summary>
    private static int uid = 255;

    [Authored] private TextGraphic _txtName = null!;
    [Authored] private Button _button = null!;

    /// <summary>Where its model lies.</summary>
    public string Path { get; private set; } = "";

    public void InitMonster(TBL.MonsterTable.Monster monster)
    {
        var title = monster.Title == 0 ? "" : TextExtension.GetText(monster.Title) + " ";
        var path = CharacterPath.Map_.GetValueOrDefault(monster.Resource_Path_ID)?.Path ?? "";
        Show($"{title}{TextExtension.GetText(monster.Name)}({monster.Monster_ID})", path, () => OnComplete(monster).LeaveRunning());
    }

    public void InitProp(Prop prop) => Show($"{TextExtension.GetText(prop.Name)}({prop.ID})", prop.Path, () => Place(prop));

    /// <summary>A place near the player where one can stand; the player's own when there is none.</summary>
    public static Vector3 GetRandomPosition()
    {
        var player = OwnPlayer.Current!.Transform.Position;
        for (var i = 0; i < Tries; i++)
        {
            var (way, angle) = (Random.Shared.NextSingle() * Reach, Random.Shared.NextSingle() * MathF.Tau);
            var place = player + new Vector3(MathF.Cos(angle) * way, 0, MathF.Sin(angle) * way);
            if (Navigation.Nearest(place, Reach, out var found)) return found;
        }
        return player;
    }

    private void Show(string name, string path, Action onPressed)
    {
        _txtName.Text = name;
        Path = path.ToLowerInvariant();
        _button.OnClick.Set(onPressed);
    }

    private static Task OnComplete(TBL.MonsterTable.Monster monster) => Requests.Ask(
        channel => channel.CreateMonsterAsync(monster.Monster_ID, Global.GameManager.IngameSetting.MonsterLevel),
        // It stands where the channel has it: there it is hit, and from there it comes.
        reply => Level.Instance.Live()?.GetGameMgr<BaseGameManager>()?.OnNetJoinPlayer(reply.out_monster));

    private static void Place(Prop prop)
    {
        if (prop.PropType is not (ePropType.Interact or ePropType.Interact2 or ePropType.Destroy)) return;
        var thing = new NetPropObject
        {
            networkSceneID = uid++,
            type = eObjectType.PROP,
            tblID = prop.ID,
            position = GetRandomPosition(),
            localScale = Vector3.One,
            enabled = true,
            HealthPoint = 1,
        };
        Level.Instance.Live()?.GetGameMgr<BaseGameManager>()?.CreateObject(new NetworkObjInfo(thing));
    }
}
