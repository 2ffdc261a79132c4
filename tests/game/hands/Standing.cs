using System.Reflection;

/// <summary>A player of whom only one thing is known: where he stands.</summary>
internal class Standing : DispatchProxy
{
    private SceneObject _place = null!;
    private Func<Visitor>? _body;

    public interface IWithHands : IPlayer, IItemHolderOwner;

    public static T At<T>(SceneObject place) where T : class
    {
        var one = Create<T, Standing>();
        ((Standing)(object)one)._place = place;
        return one;
    }

    /// <summary>Of this one it is also known what he carries. His body may come into the world later than he.</summary>
    public static IPlayer Carrying(Func<Visitor> body)
    {
        var one = Create<IWithHands, Standing>();
        ((Standing)one)._body = body;
        return one;
    }

    protected override object? Invoke(MethodInfo? method, object?[]? arguments) => method!.Name switch
    {
        "get_MoveController" or "get_CurrentMoveController" => At<IPlayerMoveController>(_body?.Invoke().Object ?? _place),
        "get_ItemHolder" => _body!().ItemHolder,
        "get_Transform" or "get_CameraTarget" => _place,
        _ => throw new NotSupportedException(method.Name),
    };
}
