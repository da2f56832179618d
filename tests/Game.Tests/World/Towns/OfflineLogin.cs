using System.Collections;
using DB.game;
using Engine;
using OutGame;
using Shared;

namespace Game.Tests.World.Towns;

/// <summary>Does what the screens of the login ask for: the client's own servers lead a new player from the sign-in into a town.</summary>
internal static class OfflineLogin
{
    /// <summary>The player can see the town and play.</summary>
    public static bool IsInTown =>
        !Global.IsTransitionScene && Level.Instance.Live()?.BaseGameMgr is { IsChannelLoadingComplete: true } && !Global.UIManager.IsLoadingProgress();

    /// <summary>A client whose tables are read signs in; an error ends it before the town.</summary>
    public static IEnumerator Enter()
    {
        Global.Instance.LocalServer = true;
        if (Main.Instance == null) new SceneObject("Main").AddComponent<Main>();
        var login = new SceneObject("Level").AddComponent<Level>();
        (login.levelStart, login.startUIScene) = (false, "");
        yield return null;
        yield return null;

        var manager = Global.LoginManager;
        var signIn = manager.GameServerLoginAsync(new DevelopAuth(), LocalServer: true, new Region());
        yield return signIn;
        var characters = manager.RequestCharacterInfo(0);
        yield return characters;
        CharacterUid uid = default;
        var names = Requests.AskLobby(lobby => lobby.UsableCharacterNameListAsync());
        yield return names;
        var creation = Requests.AskLobby(
            lobby => lobby.CreateCharacter(eCharacterClassType.Varnoth, "Hero", new t_customizing()), reply => uid = reply.out_character_uid);
        yield return creation;
        var selection = manager.OnSelectCharacterAsync(uid);
        yield return selection;
        if (!(signIn.Result && characters.Result == eLoginResult.Success && names.Result && creation.Result && selection.Result))
            throw new InvalidOperationException("The way into the town is barred.");
        manager.ReceivedLoginCharacter(true);
        while (login || !IsInTown) yield return null;
    }
}
