import Tavello

/// The public profile of the instructor with this `userId`.
InstructorSheet {
    property alias userId: read.userId

    instructor: InstructorProfile {
        id: read
    }
}
