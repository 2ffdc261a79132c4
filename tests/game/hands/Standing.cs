using System.Reflection;

/// <summary>A player of whom only one thing is known: where he stands.</summary>
public class Standing : DispatchProxy
{
    private SceneObject _place = null!;

    public static T At<T>(SceneObject place) where T : class
    {
        var one = Create<T, Standing>();
        ((Standing)(object)one)._place = place;
        return one;
    }

    protected override object? Invoke(MethodInfo? method, object?[]? arguments) => method!.Name switch
    {
        "get_MoveController" => At<IPlayerMoveController>(_place),
        "get_Transform" => _place,
        _ => throw new NotSupportedException(method.Name),
    };
}
