using System.Numerics;
using Engine.Scenes;

namespace online;

/// <summary>Planes, rays and the matrices of a camera. Matrices are applied to column vectors and indexed [row, column], which is
/// the transpose of what <see cref="Matrix4x4"/>'s own operations make.</summary>
public static class LumoMath
{
    public enum PlaneSide { NO_SIDE, POSITIVE_SIDE, NEGATIVE_SIDE, BOTH_SIDE }

    /// <summary>Places in the list of <see cref="CalcFrustumPlanes"/>.</summary>
    public enum FrustumPlane
    {
        FRUSTUM_PLANE_NEAR,
        FRUSTUM_PLANE_FAR,
        FRUSTUM_PLANE_LEFT,
        FRUSTUM_PLANE_RIGHT,
        FRUSTUM_PLANE_TOP,
        FRUSTUM_PLANE_BOTTOM,
    }

    /// <summary>The positive side is the one that the normal points to.</summary>
    public static PlaneSide GetSide(Plane plane, Vector3 point) => Plane.DotCoordinate(plane, point) switch
    {
        < 0 => PlaneSide.NEGATIVE_SIDE,
        > 0 => PlaneSide.POSITIVE_SIDE,
        _ => PlaneSide.NO_SIDE,
    };

    /// <param name="distance">Negative when the plane lies behind the ray; minus infinity when the ray runs along it.</param>
    public static bool Intersects(Ray ray, Plane plane, out float distance)
    {
        float approach = Plane.DotNormal(plane, ray.Direction);
        distance = approach == 0 ? float.NegativeInfinity : -Plane.DotCoordinate(plane, ray.Origin) / approach;
        return distance >= 0;
    }

    /// <summary>Whether the ray meets the convex body between the planes.</summary>
    /// <param name="distance">Where it enters; 0 when it begins inside.</param>
    public static bool Intersects(Ray ray, IEnumerable<Plane> planes, bool normalIsOutside, out float distance)
    {
        PlaneSide outside = normalIsOutside ? PlaneSide.POSITIVE_SIDE : PlaneSide.NEGATIVE_SIDE;
        float enters = 0, leaves = float.PositiveInfinity;
        foreach (Plane plane in planes)
        {
            bool beginsOutside = GetSide(plane, ray.Origin) == outside;
            bool meets = Intersects(ray, plane, out float at);
            if (beginsOutside && !meets)
            {
                distance = 0;
                return false;
            }

            if (beginsOutside)
                enters = Math.Max(enters, at);
            else if (meets)
                leaves = Math.Min(leaves, at);
        }

        distance = enters <= leaves ? enters : float.NegativeInfinity;
        return enters <= leaves;
    }

    public static void ToRotationMatrix(Quaternion rotation, out Matrix4x4 matrix) =>
        matrix = Matrix4x4.Transpose(Matrix4x4.CreateFromQuaternion(rotation));

    /// <summary>Takes the world into the space of something that stands there, turned like that.</summary>
    public static Matrix4x4 MakeViewMatrix(Vector3 position, Quaternion orientation)
    {
        ToRotationMatrix(orientation, out Matrix4x4 rotation);
        return Matrix4x4.Transpose(rotation) * Matrix4x4.Transpose(Matrix4x4.CreateTranslation(-position));
    }

    /// <summary>A place and a turn alone project nothing; <see cref="SceneCamera.ProjectionMatrix"/> does.</summary>
    public static Matrix4x4 MakeProjMatrix(Vector3 position, Quaternion orientation) => Matrix4x4.Identity;

    /// <summary>Always 0: no camera's view lies off its axis.</summary>
    public static void CalcProjectionParameters(
        SceneCamera camera, out float left, out float right, out float bottom, out float top) =>
        left = right = bottom = top = 0;

    /// <summary>The six planes around what a camera sees, with normals of length 1 that point inwards.</summary>
    public static void CalcFrustumPlanes(SceneCamera camera, out List<Plane> planes)
    {
        Matrix4x4 all = camera.ProjectionMatrix * MakeViewMatrix(camera.Owner.Position, camera.Owner.Rotation);
        (Vector4 x, Vector4 y, Vector4 z, Vector4 w) = (all.GetRow(0), all.GetRow(1), all.GetRow(2), all.GetRow(3));
        List<Vector4> rows = [w + z, w - z, w + x, w - x, w - y, w + y];
        planes = rows.ConvertAll(row => new Plane(row / row.AsVector3().Length()));
    }
}
