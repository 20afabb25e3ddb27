using Corvane.Server.Contract;

namespace Corvane;

/// <summary>The shared objects of the room that the game is in, by the id that all copies have in common.</summary>
sealed class RoomObjects(RealtimeClient client)
{
    readonly Dictionary<int, RoomObject> objects = [];

    public RoomObject? Find(int id) => objects.GetValueOrDefault(id).OrNone();

    public int FreeId(RealtimePlayer owner)
    {
        for (var index = 0; index < RealtimeLimits.ObjectsPerPlayer; index++)
        {
            var id = ObjectState.IdOf(owner.Number, index);
            if (Find(id) is null)
                return id;
        }
        throw new InvalidOperationException($"A player can share {RealtimeLimits.ObjectsPerPlayer} objects at most.");
    }

    public RoomObject Create(Template template, Vector3 position, int id, RealtimePlayer owner)
    {
        var shared = template.Create<RoomObject>(position, Quaternion.Identity);
        objects[id] = shared;
        shared.Enter(client, id, owner);
        return shared;
    }

    /// <summary>Makes the copy of somebody else's object. What a peer names must be a template that is meant to be shared.</summary>
    public void Copy(ObjectState state, RealtimePlayer owner)
    {
        if (App.Templates.Find(state.Template) is not { } template || template.Get<RoomObject>() is null)
        {
            Log.Warning($"{owner.UserId} shares \"{state.Template}\", which this game does not know");
            return;
        }
        var copy = Create(template, new Vector3(state.X, state.Y, state.Z), state.Id, owner);
        if (state.Stream is not null)
            copy.Read(state.Stream);
    }

    public void Destroy(int id)
    {
        if (objects.Remove(id, out var shared))
            shared.Object.Destroy();
    }

    public void DestroyAll(Predicate<RoomObject> which)
    {
        foreach (var (id, shared) in objects)
        {
            if (which(shared))
                Destroy(id);
        }
    }
}
