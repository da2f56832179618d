using System.Numerics;
using MultiGame;

namespace Service;

/// <summary>
/// A character that fights without its player: the client of the channel's owner plays it. It stands for somebody, of whom it takes the strength
/// and the skills, and nothing that happens to it reaches him.
/// </summary>
internal sealed class Bot : Contender
{
    public Bot(FieldChannel channel, Character character, Position place) : base(channel, character.Tables)
    {
        (Character, Net) = (character, CharacterRecords.DescribeBot(character));
        (Net.position, Net.radY) = (place.position, place.radY);
    }

    public Character Character { get; }

    /// <summary>As clients are told of it. They move it here.</summary>
    public NetBot Net { get; }

    public override NetworkSceneId SceneId => Net.networkSceneID;

    public override Vector3 Position => Net.position;

    public override int Health
    {
        get => Net.HealthPoint;
        protected set => (Net.HealthPoint, Net.state) = (value, value > 0 ? CharacterState.Idle : CharacterState.Dead);
    }

    public void StandUp(Position place)
    {
        (Net.position, Net.radY) = (place.position, place.radY);
        Revive(1);
        Channel.Tell(client => client.OnCharacterRevive(SceneId, Health, true, place.position, place.radY));
        Protect(eConstValue.REVIVAL_INVINCIBLE_BUFF_TIME);
    }
}
